import { useFundGraphDetails } from '#/bank/funds/fundQueries';
import { Box } from '#/components/global/Box';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { scaleByWidth } from '#/components/global/theme/scale';
import { FundHistoryChart } from './FundHistoryChart';

/** The fund's price history. It loads separately, because it takes longer than the rest of the page. */
export function FundHistory({ instrumentId }: { instrumentId: number }) {
  const { fundGraphData, ...prices } = useFundGraphDetails(instrumentId);
  if (fundGraphData && !fundGraphData.instrumentPrices?.length) return null;
  return (
    // As high as the chart with its periods, so that the page doesn't jump when they have loaded.
    <Box minHeight={scaleByWidth(370)}>
      <QueryGate hasPicture={false} queries={[prices]} data={fundGraphData}>
        {history => <FundHistoryChart fund={history} />}
      </QueryGate>
    </Box>
  );
}
