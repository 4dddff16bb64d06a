import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { commonStyles } from '#/components/global/theme/commonStyles';
import type { TextKey } from '#/core/i18n/i18n';
import { KycUpdateIcon } from '#/icons';
import type { KycSheetProps } from './sheetProps';

const ids = testIds.kycUpdateModalAndWidget;

export interface KYCUpdateRequireModalProps extends KycSheetProps {
  visible: boolean;
  /** The customer has renewed their KYC, but the fund houses don't know it yet. */
  isKycRegMod?: boolean;
  skipButtonLabel?: TextKey;
  kycRightButtonClick: () => void;
  kycLeftButtonClick: () => void;
}

/** Advises the customer to renew their mutual-fund KYC. */
export function KYCUpdateRequireModal({
  visible,
  isKycRegMod = false,
  skipButtonLabel,
  kycRightButtonClick,
  kycLeftButtonClick,
  trackingLeftButtonName = 'Remind me later',
  trackingRightButtonName = 'Update KYC',
  ...sheet
}: KYCUpdateRequireModalProps) {
  const { t } = useTranslation();
  return (
    <BottomModalWithDualButton
      {...sheet}
      trackingLeftButtonName={trackingLeftButtonName}
      trackingRightButtonName={trackingRightButtonName}
      isVisible={visible}
      isVerticalButton
      headerIcon={
        <Box alignSelf="flex-start" marginBottom="spacing16" {...testID(ids.kyc_update_modal_icon)}>
          <KycUpdateIcon />
        </Box>
      }
      title={t(
        isKycRegMod
          ? 'kyc_update_modal_widget.kyc_modification_inprogress'
          : 'kyc_update_modal_widget.kyc_update_recommended',
      )}
      titleKey={ids.kyc_update_modal_title}
      titleStyle={commonStyles.textAlignLeft}
      description={t(
        isKycRegMod
          ? 'kyc_update_modal_widget.kyc_reg_mod_warning_msg'
          : 'kyc_update_modal_widget.kyc_reg_warning_msg',
      )}
      descriptionKey={ids.kyc_update_modal_descprition}
      descriptionStyle={commonStyles.textAlignLeft}
      rightButtonLabel={t(isKycRegMod ? 'common.continue' : 'common.update')}
      rightButtonKey={ids.kyc_update_modal_update_kyc_button}
      onPressRightButton={kycRightButtonClick}
      leftButtonLabel={t(skipButtonLabel || 'kyc_update_modal_widget.do_it_later')}
      leftButtonKey={ids.kyc_update_modal_update_skip_button}
      onPressLeftButton={kycLeftButtonClick}
    />
  );
}
