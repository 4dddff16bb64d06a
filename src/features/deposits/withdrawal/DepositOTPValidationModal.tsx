import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { useLastOpened } from '#/components/global/sheets/useLastOpened';
import { testIds } from '#/components/global/testIds';
import { useHandleAdobeEvents, usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { OtpFailed } from '#/features/otp/OtpFailed';
import { OtpForm, type OtpFormIds } from '#/features/otp/OtpForm';
import { UnlinkedAddress } from '#/features/otp/UnlinkedAddress';
import { useOtpEntry } from '#/features/otp/useOtpEntry';
import type { OtpStep } from '#/features/otp/useOtpStep';
import type { DepositOtpAnswer, useDepositOtp } from './useDepositOtp';

const { pages, cta } = analyticsKeys;

const keys = testIds.depositOTPVerificationKey;
const ids: OtpFormIds = {
  ...testIds.OTPVerificationKey,
  otp_verification: keys.deposit_otp_verification,
  otp_verification_cross_btn: keys.deposit_otp_verification_cross_btn,
  otp_verification_send_on_message: testIds.casUploadFlow.signup_otp_verify_sent_number,
  otp_verification_remaing_attempts: keys.deposit_otp_verification_remaing_attempts,
  otp_verification_resend_btn: keys.deposit_otp_verification_resend_otp_btn,
  otp_verification_resend_otp_counter: keys.deposit_otp_verification_resend_otp_counter,
  otp_verification_send_on_email_instead: keys.deposit_otp_verification_send_on_email_instead,
  otp_verification_continue: keys.deposit_otp_verification_continue,
  otp_verification_failed: keys.deposit_otp_verification_failed,
  otp_please_try_again_after_some_time: keys.deposit_otp_please_try_again_after_some_time,
  otp_verification_continue_ok_btn: keys.deposit_otp_verification_continue_ok_btn,
};

type DepositOtp = OtpStep<string, DepositOtpAnswer>;

/** The sheet for the code that breaks a deposit. `useDepositOtp` opens it. */
export function DepositOTPValidationModal({
  open,
  service,
  isLimitReached,
  closeLimit,
}: ReturnType<typeof useDepositOtp>) {
  const last = useLastOpened(open);
  return (
    <>
      {last.open && (
        <OtpSheet
          key={last.count}
          open={last.open}
          service={service}
          isVisible={open !== null && !isLimitReached}
        />
      )}
      <OtpLimitModal isVisible={isLimitReached} onClose={closeLimit} />
    </>
  );
}

interface OtpSheetProps extends DepositOtp {
  open: NonNullable<DepositOtp['open']>;
  isVisible: boolean;
}

function OtpSheet({ open: { question, answer }, service, isVisible }: OtpSheetProps) {
  const { handleClickEvent } = useHandleAdobeEvents(pages.DEPOSIT_OTP_VERIFICATION);
  const entry = useOtpEntry({
    question,
    service,
    page: pages.DEPOSIT_OTP_VERIFICATION,
    onVerified: reference => answer({ reference, channel: entry.channel }),
  });
  const close = () => {
    handleClickEvent(cta.Yes);
    answer({ channel: entry.channel });
  };
  return (
    <SwipeableModal
      isVisible={isVisible}
      isVisibileModalOverlyTitle
      alignItems="flex-start"
      // Without an address, only "Okay" closes the sheet. The next code then goes to the phone.
      swipeDirection={entry.address ? 'down' : null}
      onSwipeComplete={close}
      onBackdropPress={entry.hasNoAttemptsLeft ? close : undefined}
      onModalShow={entry.focus}
    >
      {!entry.address && <UnlinkedAddress entry={entry} onClose={() => answer({ channel: 'mobile' })} />}
      {entry.address && entry.hasNoAttemptsLeft && <OtpFailed onClose={close} ids={ids} />}
      {entry.address && !entry.hasNoAttemptsLeft && <OtpForm entry={entry} onClose={close} ids={ids} />}
    </SwipeableModal>
  );
}

/** Says that the bank sends no more codes for this deposit today. */
export function OtpLimitModal({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const { handleClickEvent } = usePageLoad(isVisible ? pages.DEPOSIT_OTP_VERIFICATION : undefined);
  const close = () => {
    handleClickEvent(cta.Yes);
    onClose();
  };
  return (
    <SwipeableModal
      isVisible={isVisible}
      isVisibileModalOverlyTitle
      alignItems="flex-start"
      onSwipeComplete={close}
    >
      <OtpFailed text="deposit_otp.exceeded_retry_limit_otp" onClose={close} ids={ids} />
    </SwipeableModal>
  );
}
