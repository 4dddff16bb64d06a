import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Note } from '#/components/global/notices/Note';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { commonStyles } from '#/components/global/theme/commonStyles';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import type { TextKey } from '#/core/i18n/i18n';
import { CompleteYourKycIcon, KycPendingArt } from '#/icons';
import type { KycSheetProps } from './sheetProps';

const ids = testIds.kycTransactionMessageModal;

/** Small enough to keep both buttons visible on a small phone. */
const PICTURE = { width: scale(200), height: scale(170), viewBox: '0 0 335 285' };

interface KYCTransactionMsgModalProps extends KycSheetProps {
  visible: boolean;
  /** The update wasn't completed. Otherwise it is in progress. */
  isHeaderIconVisible?: boolean;
  title: TextKey;
  descriptionMsg: TextKey;
  retryMfMsgwithDesc?: boolean;
  showWarningMsg?: boolean;
  topBtnLabel?: TextKey;
  onTopBtnPress: () => void;
  onBottomBtnPress: () => void;
  onRetryMfText: () => void;
}

/** Explains why an order has to wait after a KYC update. */
export function KYCTransactionMsgModal({
  visible,
  isHeaderIconVisible = false,
  title,
  descriptionMsg,
  retryMfMsgwithDesc = true,
  showWarningMsg = false,
  topBtnLabel = 'kyc_transaction_msg_modal.continue_place_order',
  onTopBtnPress,
  onBottomBtnPress,
  onRetryMfText,
  trackingLeftButtonName = 'Remind me later',
  trackingRightButtonName = 'Update KYC',
  ...sheet
}: KYCTransactionMsgModalProps) {
  const { t } = useTranslation();
  return (
    <BottomModalWithDualButton
      {...sheet}
      trackingLeftButtonName={trackingLeftButtonName}
      trackingRightButtonName={trackingRightButtonName}
      isVisible={visible}
      isVerticalButton
      headerIcon={
        <Box
          alignSelf="flex-start"
          marginBottom="spacing16"
          {...testID(ids.kyc_transaction_msg_modal_title_icon)}
        >
          {isHeaderIconVisible ? <CompleteYourKycIcon {...PICTURE} /> : <KycPendingArt />}
        </Box>
      }
      title={t(title)}
      titleKey={ids.kyc_transaction_msg_modal_title}
      titleStyle={commonStyles.textAlignLeft}
      description={
        <>
          {t(descriptionMsg)}
          {retryMfMsgwithDesc && (
            <Text
              variant="text14SB"
              color="activeTint"
              accessibilityRole="link"
              onPress={sheet.leftButtonDisabled ? undefined : onRetryMfText}
              {...testID(ids.kyc_transaction_msg_modal_retry_mf_kyc)}
            >
              {t('kyc_transaction_msg_modal.retry_mf_kyc')}
            </Text>
          )}
        </>
      }
      descriptionKey={ids.kyc_transaction_msg_modal_description}
      descriptionStyle={commonStyles.textAlignLeft}
      body={
        showWarningMsg && (
          <Note tone="caution" style={styles.note} testIdKey={ids.kyc_transaction_msg_modal_body_msg}>
            {t('kyc_transaction_msg_modal.mf_kyc_body_msg')}
          </Note>
        )
      }
      rightButtonLabel={t(topBtnLabel)}
      rightButtonKey={ids.kyc_transaction_msg_modal_top_button}
      onPressRightButton={onTopBtnPress}
      leftButtonLabel={t('common.cancel')}
      leftButtonKey={ids.kyc_transaction_msg_modal_bottom_button}
      onPressLeftButton={onBottomBtnPress}
    />
  );
}

const styles = StyleSheet.create({ note: { marginTop: spacing.spacing16 } });
