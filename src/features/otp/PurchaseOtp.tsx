import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { useLastOpened } from '#/components/global/sheets/useLastOpened';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { after } from '#/core/clock';
import { useOnChange } from '#/core/hooks/useOnChange';
import type { VerifiedTransaction } from './api';
import { OtpForm } from './OtpForm';
import { TooManyAttempts } from './TooManyAttempts';
import { UnlinkedAddress } from './UnlinkedAddress';
import { useOtpEntry } from './useOtpEntry';
import type { OtpStep } from './useOtpStep';
import type { TransactionOtpAnswer } from './useTransactionOtp';

const { pages, cta } = analyticsKeys;

const ids = {
  ...testIds.OTPVerificationKey,
  otp_verification_send_on_message: testIds.casUploadFlow.signup_otp_verify_sent_number,
};

/** How long a failure is shown before the sheet closes by itself. */
const FAILURE_SHOWN = 4000;

type TransactionOtp = OtpStep<VerifiedTransaction, TransactionOtpAnswer>;

/**
 * The sheet for the code that confirms a group of orders. `useTransactionOtp` opens it. Only its own buttons close it.
 */
export function PurchaseOtp({ open, service }: TransactionOtp) {
  const last = useLastOpened(open);
  return (
    last.open && <OtpSheet key={last.count} open={last.open} service={service} isVisible={open !== null} />
  );
}

interface OtpSheetProps extends TransactionOtp {
  open: NonNullable<TransactionOtp['open']>;
  isVisible: boolean;
}

function OtpSheet({ open: { question, answer }, service, isVisible }: OtpSheetProps) {
  const [isLeaving, setIsLeaving] = useState(false);
  const entry = useOtpEntry({
    question,
    service,
    page: pages.Purchase_OTP_verification,
    showsEveryRefusal: true,
    onVerified: verified => answer({ outcome: 'verified', ...verified }),
    onEmailWanted: () => answer({ outcome: 'email' }),
  });
  const { hasNoAttemptsLeft, isVerifying, isSwitching } = entry;
  const proceed = () => answer({ outcome: 'usedUp' });

  return (
    <SwipeableModal
      isVisible={isVisible}
      swipeDirection={null}
      alignItems="flex-start"
      onModalShow={entry.focus}
    >
      {entry.address ? (
        <>
          {isLeaving && <CancelPayment onYes={() => answer(undefined)} onNo={() => setIsLeaving(false)} />}
          {/* The typed code and the countdown are kept during that question. */}
          <Box width="100%" style={isLeaving && styles.hidden}>
            <OtpForm
              entry={entry}
              // While a payment is being confirmed, it can't be cancelled.
              onClose={() => !isVerifying && setIsLeaving(true)}
              failure={
                // It doesn't continue while a code is being sent by e-mail, or while the customer is asked whether to
                // cancel.
                hasNoAttemptsLeft && <Failure autoContinues={!isLeaving && !isSwitching} proceed={proceed} />
              }
              ids={ids}
              onNext={proceed}
            />
          </Box>
        </>
      ) : (
        <UnlinkedAddress entry={entry} onClose={() => answer(undefined)} />
      )}
    </SwipeableModal>
  );
}

/**
 * Continues by itself once it has been seen. While another sheet covers this one, it isn't mounted, so no time runs.
 */
function Failure({ autoContinues, proceed }: { autoContinues: boolean; proceed: () => void }) {
  useOnChange(autoContinues, () => {
    if (autoContinues) return after(FAILURE_SHOWN, proceed);
  });
  return <TooManyAttempts />;
}

function CancelPayment({ onYes, onNo }: { onYes: () => void; onNo: () => void }) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Purchase_OTP_verification);
  const choose = (link: string, go: () => void) => () => {
    handleClickEvent(link);
    go();
  };
  return (
    <Box width="100%">
      <Text variant="text18SB" color="primaryText" textAlign="center">
        {t('otp_verification.are_you_sure').trim()}
        {'\n'}
        {t('otp_verification.cancel_payment')}
      </Text>
      <Box flexDirection="row" gap={scale(12)} marginTop="spacing24">
        <Box flex={1}>
          <Button size="large" type="outlined" label={t('common.yes')} onPress={choose(cta.Yes, onYes)} />
        </Box>
        <Box flex={1}>
          <Button size="large" label={t('common.no')} onPress={choose(cta.No, onNo)} />
        </Box>
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
