import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { support_email_id, UPDATE_KYC } from '#/core/constants';
import { openExternalUrl } from '#/core/navigation/openLink';
import { LockIcon } from '#/icons';
import { KYC_DUE, warningText } from './customerWarning';

const ids = testIds.casUploadFlow;

interface CustomerWarningModalProps {
  isVisible: boolean;
  errorMsg?: { appUserStatus?: number; remarks?: string };
  /** Leaves the sign-up. The caller has to hide the sheet. */
  submitBtn: () => void;
}

/** Explains why a customer can't open an account. */
export function CustomerWarningModal({ isVisible, errorMsg = {}, submitBtn }: CustomerWarningModalProps) {
  const { t } = useTranslation();
  const isKycDue = errorMsg.appUserStatus === KYC_DUE;
  const [before, after] = warningText(errorMsg).split(support_email_id);
  return (
    <SwipeableModal isVisible={isVisible} swipeDirection={null}>
      <Box alignSelf="center" {...testID(ids.customer_warning_modal_icon)}>
        <LockIcon />
      </Box>
      <Text variant="text16Bold" marginTop="spacing24" {...testID(ids.customer_warning_modal_title)}>
        {t(isKycDue ? 'auth.your_kyc_status' : 'auth.dear_customer')}
      </Text>
      <Text
        variant="text14Medium"
        marginTop="spacing8"
        marginBottom="spacing24"
        {...testID(ids.customer_warning_modal_desc)}
      >
        {before}
        {after !== undefined && (
          <Text
            variant="text14Medium"
            color="primaryColor"
            onPress={() => openExternalUrl(`mailto:${support_email_id}`)}
          >
            {support_email_id}
          </Text>
        )}
        {after}
      </Text>
      <Box gap={12}>
        {isKycDue && (
          <Button
            label={t('common.updateKYC')}
            onPress={async () => {
              if (await openExternalUrl(UPDATE_KYC)) submitBtn();
            }}
          />
        )}
        <Button
          type={isKycDue ? 'ternary' : 'primary'}
          label={t('common.just_explore_app')}
          onPress={submitBtn}
          buttonKey={ids.customer_warning_modal_btn_just_explore}
        />
      </Box>
    </SwipeableModal>
  );
}
