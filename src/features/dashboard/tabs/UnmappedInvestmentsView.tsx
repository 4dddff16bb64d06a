import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii } from '#/components/global/theme/spacing';

interface UnmappedInvestmentsViewProps {
  count: number;
  onPressReviewInvestments: () => void;
}

/** A strip at the lower edge of the funds' card. It says how many funds belong to no goal. */
export function UnmappedInvestmentsView({ count, onPressReviewInvestments }: UnmappedInvestmentsViewProps) {
  const { t } = useTranslation();
  return (
    <Box style={styles.strip}>
      <Text variant="text12M" color="whiteText" style={styles.fill}>
        {t('dashboard.unmapped_investments_found', { count })}
      </Text>
      <ClickableText
        variant="text12SB"
        color="whiteText"
        isUnderLineRequired
        onPress={onPressReviewInvestments}
      >
        {t('common.review')}
      </ClickableText>
    </Box>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    // It starts where the card's round corners begin.
    marginTop: -borderRadii.cardBorderRadius,
    paddingTop: borderRadii.cardBorderRadius,
    paddingHorizontal: scale(16),
    borderBottomLeftRadius: borderRadii.cardBorderRadius,
    borderBottomRightRadius: borderRadii.cardBorderRadius,
    backgroundColor: colors.primaryColor,
  },
  fill: { flex: 1, paddingVertical: scale(8) },
});
