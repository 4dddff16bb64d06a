import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { useHandleAdobeEvents } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { CrossTickIcon } from '#/icons';
import { OtpForm } from './OtpForm';
import { UnlinkedAddress } from './UnlinkedAddress';
import { useOpening } from './useOpening';
import { useOtpEntry } from './useOtpEntry';
import type { OtpStep } from './useOtpStep';

const ids = testIds.OTPVerificationKey;
const { pages, cta } = analyticsKeys;

type NomineeOtp = OtpStep<string | undefined, string>;

/** Takes the code that confirms a change of nominees. `useNomineeOtp` opens it. */
export function OTPVeificationModal({ open, service }: NomineeOtp) {
  const last = useOpening(open);
  return (
    last.open && <Opening key={last.count} open={last.open} service={service} isVisible={open !== null} />
  );
}

interface OpeningProps extends NomineeOtp {
  open: NonNullable<NomineeOtp['open']>;
  isVisible: boolean;
}

function Opening({ open, service, isVisible }: OpeningProps) {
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
      onBackdropPress={entry.isUsedUp ? close : undefined}
      onModalShow={entry.focus}
    >
      {!entry.address && <UnlinkedAddress entry={entry} onClose={() => entry.setChannel('mobile')} />}
      {entry.address && entry.isUsedUp && <AttemptsUsedUp onClose={close} />}
      {entry.address && !entry.isUsedUp && <OtpForm entry={entry} onClose={close} />}
    </SwipeableModal>
  );
}

function AttemptsUsedUp({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <Box width="100%" alignItems="center">
      <CrossTickIcon width={scale(100)} height={scale(100)} />
      <Text
        variant="text18SB"
        color="primaryText"
        textAlign="center"
        marginTop="spacing20"
        {...testID(ids.otp_verification_failed)}
      >
        {t('purchase_otp.otp_verification_failed')}
      </Text>
      <Text
        variant="text14"
        color="greyText"
        textAlign="center"
        marginTop="spacing8"
        marginBottom="spacing24"
        {...testID(ids.otp_please_try_again_after_some_time)}
      >
        {t('deposit_otp.please_try_again_after_some_time')}
      </Text>
      <Box width="100%">
        <Button
          size="large"
          label={t('common.okay')}
          onPress={onClose}
          buttonKey={ids.otp_verification_continue_ok_btn}
        />
      </Box>
    </Box>
  );
}
