import { useFundGraphDetails } from '#/bank/funds/fundQueries';
import { Gate } from '#/components/global/notices/Gate';
import { FundHistoryChart } from './FundHistoryChart';

/** The fund's prices take longer than all the rest, which needn't wait for them. */
export function FundHistory({ instrumentId }: { instrumentId: number }) {
  const { fundGraphData, ...prices } = useFundGraphDetails(instrumentId);
  return (
    <Gate loads={[prices]} data={fundGraphData}>
      {history => <FundHistoryChart fund={history} />}
    </Gate>
  );
}
