import { Gate } from '#/components/global/notices/Gate';
import { useFundGraphDetails } from '../fundQueries';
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
