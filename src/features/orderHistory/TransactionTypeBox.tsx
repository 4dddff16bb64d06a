import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { TransactionRecord } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { nounOf, typeLabels } from './orderKinds';

const ids = testIds.transactionFlow.transactionFlowLandingScreen.postLoginFlow;

/** What kind of order it is: "Buy · SIP". */
export function TransactionTypeBox({ order }: { order: TransactionRecord }) {
  const { t } = useTranslation();
  const { glyph, first, second, note } = typeLabels(order);
  return (
    <Box style={styles.box}>
      <FontIcon name={glyph} size={10} color={colors.greyText} style={styles.glyph} />
      <Text variant="text12M" color="greyText" {...testID(ids.transaction_card_label1)}>
        {nounOf(t, first)}
      </Text>
      {(second || note) && (
        <>
          <Box style={styles.dot} />
          <Text variant="text12M" color="greyText" {...testID(ids.transaction_card_label2)}>
            {[second && t(second), note].filter(Boolean).join(' ')}
          </Text>
        </>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    minHeight: scale(20),
    paddingHorizontal: spacing.spacing8,
    borderRadius: borderRadii.radius4,
    backgroundColor: colors.text_100,
  },
  glyph: { marginRight: spacing.spacing6 },
  dot: {
    width: 4,
    height: 4,
    borderRadius: 2,
    marginHorizontal: spacing.spacing8,
    backgroundColor: colors.greyText,
  },
});
