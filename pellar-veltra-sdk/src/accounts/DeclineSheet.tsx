import { useState } from 'react';
import { Box } from '#/components/packages/Box';
import { type Feedback, isAnswered } from '#/components/packages/FeedbackForm';
import { useSdkTheme } from '#/components/packages/theme';
import { eventLogDetails } from '../backend/calls';
import { BottomSheetModal } from '../kit/BottomSheetModal';
import { FeedbackForm } from '../kit/FeedbackForm';
import { renderIcon } from '../kit/renderIcon';
import { Toast } from '../kit/Toast';
import { LOG_EVENT } from '../settings/constants';
import { useAppContext } from '../state/AppContext';
import { useSdkContext, useTranslations } from '../state/SdkContext';

/** Used if the bank's settings offer no reasons to choose from. */
const DEFAULT_FORM = {
  question: 'declineConsentQuestion',
  options: [1, 2, 3, 4, 5].map(index => `declineConsentOption${index}`).map(key => ({ key, value: key })),
  otherOptionMaxLength: undefined,
};

interface Props {
  visible: boolean;
  /** "Add Other Accounts": the customer stays. */
  onStay: () => void;
  /** The customer has declined, and given a reason. */
  onDecline: () => void;
}

/** Asks a customer who declines for the reason, and reports it to the bank. */
export function DeclineSheet({ visible, onStay, onDecline }: Props) {
  const translate = useTranslations();
  const { theme } = useSdkTheme();
  const { user } = useAppContext();
  const form = useSdkContext().commonMisc.feedbackForm?.declineConsent;
  const { question = '', options, otherOptionMaxLength } = form?.options?.length ? form : DEFAULT_FORM;
  const [feedback, setFeedback] = useState<Feedback>({});
  const decline = () => {
    if (!isAnswered(feedback)) return;
    eventLogDetails(user.token, LOG_EVENT.DECLINE_CONSENT, { userId: user.mobileNumber, ...feedback });
    onDecline();
  };
  return (
    <BottomSheetModal
      visible={visible}
      icon={renderIcon(theme.dark, 'AlertCircle')}
      title={translate('doYouWishToAddMoreAccountsTitle')}
      subtitle={translate('doYouWishToAddMoreAccountsSubTitle')}
      primaryActionText={translate('addMoreAccounts')}
      onPrimaryAction={onStay}
      secondaryActionText={translate('deny')}
      onSecondaryAction={decline}
    >
      <Box padding={20} gap={16}>
        <FeedbackForm
          question={translate(question)}
          options={options}
          onChange={setFeedback}
          otherOptionMaxLength={otherOptionMaxLength}
        />
        <Toast message={translate('kvStatsNote')} primaryIcon={renderIcon(theme.dark, 'InfoGreen')} />
      </Box>
    </BottomSheetModal>
  );
}
