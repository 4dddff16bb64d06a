import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Animation } from '#/components/global/pictures/Animation';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import { GradientText } from '#/components/global/text/GradientText';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { BirthdayCakeIcon } from '#/icons';
import type { BirthdayGreetingType } from './rules';

const TEXTS = {
  birthDay: ['auth.birth_day_greeting', 'auth.birth_day_message'],
  birthMonth: ['auth.birth_month_greeting', 'auth.birth_month_message'],
} as const;

interface BirthdayModalProps {
  type?: BirthdayGreetingType;
  onProceed: () => void;
}

/** Congratulates people who enter their date of birth on that day, or in that month. */
export function BirthdayModal({ type, onProceed }: BirthdayModalProps) {
  const { t } = useTranslation();
  const [greeting, message] = TEXTS[type ?? 'birthDay'];
  return (
    <SwipeableModal
      isVisible={Boolean(type)}
      isVisibileModalOverlyTitle
      swipeDirection={null}
      alignItems="center"
    >
      <Animation name="birthdayConfetti" style={styles.confetti} />
      <BirthdayCakeIcon width={scale(140)} height={scale(140)} />
      <GradientText variant="text26B" gradientColors={[colors.inProgressStatusText, colors.purpleBlurColor]}>
        {t(greeting)}
      </GradientText>
      <Text variant="text14" color="greyText" textAlign="center" marginTop="spacing8">
        {t(message)}
      </Text>
      <Box width="100%" marginTop="spacing24">
        <Button size="large" label={t('common.next')} onPress={onProceed} />
      </Box>
    </SwipeableModal>
  );
}

const styles = StyleSheet.create({
  confetti: { position: 'absolute', top: 0, width: scale(320), height: scale(220) },
});
