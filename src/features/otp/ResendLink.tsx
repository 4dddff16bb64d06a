import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { Text, type TextProps } from '#/components/global/Text';
import testID from '#/components/global/testID';
import type { ColorName } from '#/components/global/theme/colors';
import { useCountdown } from '#/core/hooks/useCountdown';

const RESEND_DELAY = 60;

interface ResendLinkProps {
  /** Returns false if no code was sent. Then there is no new countdown. */
  onResend: () => Promise<unknown>;
  testIdkey: string;
  /** The test identifiers of the text, during the countdown and after it. */
  counterKey?: string;
  textKey?: string;
  /** The colour of the countdown. */
  waitingColor?: ColorName;
}

/** A link to send the code again. It becomes active after a minute. */
export function ResendLink({
  onResend,
  testIdkey,
  counterKey,
  textKey,
  waitingColor = 'primaryText',
}: ResendLinkProps) {
  const { t } = useTranslation();
  const { left, restart, stop } = useCountdown(RESEND_DELAY);
  const isWaiting = left >= 0;
  const press = async () => {
    restart();
    if ((await onResend()) === false) stop();
  };
  const textProps: TextProps = { variant: 'text14', color: isWaiting ? waitingColor : 'activeTint' };
  return (
    <Box {...testID(isWaiting ? counterKey : textKey)}>
      <ClickableText {...textProps} disabled={isWaiting} onPress={press} testIdkey={testIdkey}>
        <Text {...textProps}>
          {isWaiting ? `${t('auth.resend')}${String(left).padStart(2, '0')}s` : t('auth.resendotp')}
        </Text>
      </ClickableText>
    </Box>
  );
}
