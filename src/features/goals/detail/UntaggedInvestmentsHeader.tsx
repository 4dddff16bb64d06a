import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { PageNavBar } from '#/components/global/bars/PageNavBar';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { BlueBalance } from '#/icons';

const PICTURE = scale(120);

/** The header of the page for holdings that belong to no goal. */
export function UntaggedInvestmentsHeader() {
  const { t } = useTranslation();
  return (
    <LinearGradient
      colors={[colors.untaggedGradientStart, colors.untaggedGradientEnd]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
    >
      <BlueBalance width={PICTURE} height={PICTURE} style={styles.picture} />
      <PageNavBar background="transparent" />
      <Box style={styles.texts}>
        <Text accessibilityRole="header" variant="text20B" color="purpleBlurColor">
          {t('common.investment_outside_nestora_withBreak')}
        </Text>
        <Text variant="text12" color="purpleBlurColor">
          {t('common.investment_not_mapped')}
        </Text>
      </Box>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, right: 0 },
  texts: {
    gap: spacing.spacing4,
    paddingLeft: spacing.pageSpacing,
    paddingRight: PICTURE,
    paddingBottom: spacing.spacing20,
  },
});
