import { useFundGraphDetails } from '#/bank/funds/fundQueries';
import { Gate } from '#/components/global/notices/Gate';
import { FundHistoryChart } from './FundHistoryChart';

/** The fund's price history. It loads separately, because it takes longer than the rest of the page. */
export function FundHistory({ instrumentId }: { instrumentId: number }) {
  const { fundGraphData, ...prices } = useFundGraphDetails(instrumentId);
  return (
    <Gate hasPicture={false} loads={[prices]} data={fundGraphData}>
      {history => <FundHistoryChart fund={history} />}
    </Gate>
  );
}
