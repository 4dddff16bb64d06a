import { ActivityIndicator, StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { ArrowRight } from '#/components/global/buttons/ArrowRight';
import { TouchableCard } from '#/components/global/buttons/TouchableCard';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import type { EarlierStatement } from './history';

const ids = testIds.reportsFlow.reportCapitalGain;

interface StatementHistoryCardProps {
  item: EarlierStatement;
  isOpening: boolean;
  onPressItem: (item: EarlierStatement) => void;
}

export const StatementHistoryCard = ({ item, isOpening, onPressItem }: StatementHistoryCardProps) => (
  <TouchableCard
    aria-busy={isOpening}
    onPress={() => onPressItem(item)}
    style={[styles.card, item.currentFinancialYear && styles.current]}
  >
    <Box flex={1}>
      <Text
        variant="text14SB"
        color="primaryText"
        numberOfLines={2}
        {...testID(ids.mf_capital_gain_history_text)}
      >
        {item.label}
      </Text>
      <Text
        variant="text12"
        color="greyText"
        numberOfLines={2}
        marginTop="spacing4"
        {...testID(ids.mf_capital_gain_history_card_downloaded_time)}
      >
        {item.downloadedTime}
      </Text>
    </Box>
    <Box {...testID(ids.mf_capital_gain_goto_history_btn)}>
      {isOpening ? <ActivityIndicator aria-hidden size={20} color={colors.primaryColor} /> : <ArrowRight />}
    </Box>
  </TouchableCard>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    padding: spacing.spacing16,
    borderWidth: 1,
    borderColor: colors.grayBorder,
    borderRadius: borderRadii.radius12,
    backgroundColor: colors.lightNeutral,
  },
  current: { backgroundColor: colors.whiteText },
});
