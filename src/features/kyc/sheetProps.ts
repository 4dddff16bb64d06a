import type { ComponentProps } from 'react';
import type { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';

/** What the notices about a KYC hand on to their sheet. */
export type KycSheetProps = Pick<
  ComponentProps<typeof BottomModalWithDualButton>,
  | 'trackingPageName'
  | 'trackingLeftButtonName'
  | 'trackingRightButtonName'
  | 'rightButtonIsLoading'
  | 'rightButtonDisabled'
  | 'leftButtonDisabled'
  | 'onClose'
>;
