import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { useLastOpened } from '#/components/global/sheets/useLastOpened';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { OtpFailed } from './OtpFailed';
import { OtpForm } from './OtpForm';
import { UnlinkedAddress } from './UnlinkedAddress';
import { useOtpEntry } from './useOtpEntry';
import type { OtpStep } from './useOtpStep';

const { pages, cta } = analyticsKeys;

type ChangeOtp = OtpStep<string | undefined, string>;

/** The sheet for the code that confirms a change, such as one of nominees. `useChangeOtp` opens it. */
export function OTPVeificationModal({ open, service }: ChangeOtp) {
  const last = useLastOpened(open);
  return (
    last.open && <OtpSheet key={last.count} open={last.open} service={service} isVisible={open !== null} />
  );
}

interface OtpSheetProps extends ChangeOtp {
  open: NonNullable<ChangeOtp['open']>;
  isVisible: boolean;
}

function OtpSheet({ open, service, isVisible }: OtpSheetProps) {
  const { handleClickEvent } = useHandleAdobeEvents(pages.DEPOSIT_OTP_VERIFICATION);
  const finish = (reference?: string) => {
    handleClickEvent(cta.Yes);
    open.answer(reference);
  };
  const close = () => finish();
  const entry = useOtpEntry({
    question: open.question,
    service,
    page: pages.DEPOSIT_OTP_VERIFICATION,
    onVerified: reference => finish(reference ?? ''),
  });
  return (
    <SwipeableModal
      isVisible={isVisible}
      isVisibileModalOverlyTitle
      alignItems="flex-start"
      onSwipeComplete={close}
      onBackdropPress={entry.hasNoAttemptsLeft ? close : undefined}
      onModalShow={entry.focus}
    >
      {!entry.address && <UnlinkedAddress entry={entry} onClose={() => entry.setChannel('mobile')} />}
      {entry.address && entry.hasNoAttemptsLeft && <OtpFailed onClose={close} />}
      {entry.address && !entry.hasNoAttemptsLeft && <OtpForm entry={entry} onClose={close} />}
    </SwipeableModal>
  );
}
