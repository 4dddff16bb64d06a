import { testIds } from '#/components/global/testIds';
import { ReportForm } from './ReportForm';

export const TransactionsReport = () => (
  <ReportForm
    title="reports.transactions"
    kind="transaction"
    buttonKey={testIds.reportsFlow.TransactionsReport.continue_btn}
  />
);
