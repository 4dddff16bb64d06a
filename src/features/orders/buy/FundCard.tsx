import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { FundDetailData } from '#/bank/funds/fundRecord';
import { Box } from '#/components/global/Box';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { SIPDetailsCard } from '#/components/global/lists/SIPDetailsCard';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { colors } from '#/components/global/theme/colors';
import { cardFrame } from '#/components/global/theme/commonStyles';
import { spacing } from '#/components/global/theme/spacing';
import type { TextKey } from '#/core/i18n/i18n';
import { useSuitability } from './useSuitability';

/** The warning about a fund. Undefined if the bank recommends it, and it suits the customer. */
function warningAbout({ isRecommended, isSuitable }: ReturnType<typeof useSuitability>): TextKey | undefined {
  if (isSuitable) return isRecommended ? undefined : 'common.this_scheme_is_not_recommended_by_veltra';
  return isRecommended
    ? 'common.this_scheme_fund_may_not_be_suitable_for_your_investment_profile'
    : 'common.this_scheme_is_neither_recommended_by_veltra';
}

interface FundCardProps {
  /** Undefined until it has loaded. */
  fund?: FundDetailData;
  /** What is known about it before that, which isn't enough for a warning. */
  listed: Partial<FundDetailData>;
  warningKey?: string;
}

/** The fund to buy, with a warning if it isn't recommended or may not be suitable. */
export function FundCard({ fund, listed, warningKey }: FundCardProps) {
  const { t } = useTranslation();
  const [showsKind, setShowsKind] = useState(false);
  const suitability = useSuitability(fund);
  const warning = fund && warningAbout(suitability);
  const details = fund ?? listed;
  // The fund's record may lack its name. Nothing else is mixed: the warning is only about the record.
  const instrumentName = details.instrumentName || listed.instrumentFullName || listed.instrumentName;
  if (!fund && !instrumentName) return null;
  return (
    <Box style={styles.frame}>
      <SIPDetailsCard
        fund={{ ...details, instrumentName }}
        chips={showsKind ? [details.assetName, details.instrumentCategoryName] : []}
      >
        <ClickableText
          variant="text12SB"
          color="primaryBtn"
          containerStyle={styles.toggle}
          onPress={() => setShowsKind(!showsKind)}
        >
          {t(showsKind ? 'goal.view_less' : 'goal.view_more')}
        </ClickableText>
      </SIPDetailsCard>
      {warning && (
        <Text variant="text12M" color="disclaimerText" style={styles.warning} {...testID(warningKey)}>
          {t(warning)}
        </Text>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  frame: {
    borderRadius: cardFrame.borderRadius,
    backgroundColor: colors.disclaimerBg,
    marginBottom: spacing.spacing12,
  },
  toggle: { alignSelf: 'flex-start' },
  warning: { paddingVertical: spacing.spacing8, paddingHorizontal: spacing.spacing16 },
});
