import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { FundDetailData } from '#/bank/funds/fundRecord';
import { Box } from '#/components/global/Box';
import { SipSuitableCard } from '#/components/global/lists/SipSuitableCard';
import { spacing } from '#/components/global/theme/spacing';
import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { useSuitability } from './useSuitability';

/** Shows the warning about a fund above the footer for a moment. The fund's card shows it all the time. */
export function PassingWarning({ fund }: { fund: FundDetailData }) {
  const suitability = useSuitability(fund);
  const [isOver, setIsOver] = useState(false);
  useEffect(() => after(GLOBAL_TIMEOUT * 4, () => setIsOver(true)), []);
  // It must be known for which risk profiles the fund is suitable.
  if (isOver || !fund.instrumentCategorySuitability?.riskProfileIds?.length) return null;
  return (
    <Box style={styles.strip}>
      <SipSuitableCard {...suitability} />
    </Box>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    // Starts at the footer's upper edge, which is round.
    bottom: '100%',
    marginBottom: spacing.spacing20,
    pointerEvents: 'none',
  },
});
