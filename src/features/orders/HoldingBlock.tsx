import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { FolioHolding } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import { InstrumentTitleWithIcon } from '#/components/global/lists/InstrumentTitleWithIcon';
import { LabelValue } from '#/components/global/lists/LabelValue';
import { RecommendedBadge } from '#/components/global/lists/RecommendedBadge';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { RECOMMENDATIONTYPE } from '#/core/constants';
import type { Fact } from './fromHolding/review/facts';

interface HoldingBlockProps {
  holding: FolioHolding;
  /** Two on each line. */
  facts?: Fact[];
  nameKey?: string;
  folioLabelKey?: string;
  folioKey?: string;
}

/** The header of all orders from a holding: the scheme, its folio and its figures. */
export function HoldingBlock({ holding, facts = [], nameKey, folioLabelKey, folioKey }: HoldingBlockProps) {
  const { t } = useTranslation();
  const { instrumentFullName, instrumentName, instrumentRecommendationType, serviceProviderId } = holding;
  return (
    <Box style={styles.block} backgroundColor="balanceBlueBox">
      {instrumentRecommendationType === RECOMMENDATIONTYPE.buy.value && <RecommendedBadge variant="header" />}
      <InstrumentTitleWithIcon
        insName={instrumentFullName || instrumentName}
        labelVariant="text16SB"
        labelLineHeight={24}
        testIdKey={nameKey}
        serviceProviderId={serviceProviderId || undefined}
        iconSize={62}
        customMarginForTitleWithIcon="spacing16"
        boxStyle={styles.title}
      >
        <Box flexDirection="row" gap={scale(3)} marginTop="spacing4">
          <Text variant="text12" color="darkGrayText" {...testID(folioLabelKey)}>
            {`${t('stp.folio')}:`}
          </Text>
          <Text variant="text12SB" color="primaryText" flexShrink={1} {...testID(folioKey)}>
            {holding.serviceProviderAccountNumber}
          </Text>
        </Box>
      </InstrumentTitleWithIcon>
      {facts.length > 0 && (
        <Box style={styles.facts}>
          {facts.map(fact => (
            <LabelValue key={fact.label} {...fact} style={styles.fact} />
          ))}
        </Box>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  block: {
    marginHorizontal: -spacing.pageSpacing,
    paddingHorizontal: spacing.pageSpacing,
    paddingVertical: spacing.spacing20,
  },
  title: { marginTop: 0 },
  facts: { flexDirection: 'row', flexWrap: 'wrap' },
  fact: {
    // If the last fact is alone on its line, it takes the full width.
    flexGrow: 1,
    width: '50%',
    marginTop: spacing.spacing12,
    paddingTop: spacing.spacing12,
    paddingRight: spacing.spacing8,
    borderTopWidth: 1,
    borderColor: colors.cardBorderColor,
  },
});
