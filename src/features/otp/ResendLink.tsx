import { useTranslation } from 'react-i18next';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { useCountdown } from '#/core/useCountdown';

const WAIT = 60;

interface ResendLinkProps {
  /** When it gives false, no code went out, and nobody has to wait for another. */
  onResend: () => Promise<unknown>;
  testIdkey: string;
  /** The test identifier while the seconds are counted. */
  counterKey?: string;
}

/** Sends the code once more, after a minute. */
export function ResendLink({ onResend, testIdkey, counterKey = testIdkey }: ResendLinkProps) {
  const { t } = useTranslation();
  const { left, restart, stop } = useCountdown(WAIT);
  const isWaiting = left >= 0;
  const press = async () => {
    restart();
    if ((await onResend()) === false) stop();
  };
  return (
    <ClickableText
      variant="text14"
      color={isWaiting ? 'lightPlaceHolder' : 'activeTint'}
      disabled={isWaiting}
      onPress={press}
      testIdkey={isWaiting ? counterKey : testIdkey}
    >
      {isWaiting ? `${t('auth.resend')}${String(left).padStart(2, '0')}s` : t('auth.resendotp')}
    </ClickableText>
  );
}
