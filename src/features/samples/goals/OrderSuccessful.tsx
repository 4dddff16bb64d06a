/*
 * Shows a tick and a message in the middle of the screen, and a button that goes to the dashboard.
 * The bar has no back button, so the way on from here is that button.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { PageNavBar } from '#/components/global/bars/PageNavBar';
import { Button } from '#/components/global/buttons/Button';
import { Text } from '#/components/global/Text';
import { spacing } from '#/components/global/theme/spacing';
import { navigate } from '#/core/navigation/navigation';
import { SuccessfulTickIcon } from '#/icons';

export function OrderSuccessful() {
  const { t } = useTranslation();
  return (
    <Box flex={1} backgroundColor="splashBg">
      <PageNavBar background="splashBg" showBackButton={false} />
      <Box style={styles.result}>
        <SuccessfulTickIcon />
        <Text variant="text16" color="whiteText" textAlign="center">
          {t('common.text_information')}
        </Text>
      </Box>
      <Button size="large" label={t('common.done')} addBottomSpacing onPress={() => navigate('dashboard')} />
    </Box>
  );
}

/**
 * `flex: 1` gives the result the height that the bar and the button leave over. The tick and the
 * text are centred in that space, and the button is pushed to the bottom.
 */
const styles = StyleSheet.create({
  result: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.spacing20 },
});
