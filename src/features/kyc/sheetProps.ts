import type { ComponentProps } from 'react';
import type { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';

/** The properties that notices about a KYC pass on to their sheet. */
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
