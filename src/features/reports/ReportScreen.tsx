import { fetched } from '#/components/global/fetched';
import { journey } from '#/components/global/journey';
import { ReportList } from './ReportList';

/** Reports and statements on mutual funds. */
export const ReportScreen = journey<'reports'>({
  report_list: ReportList,
  capital_gain_report: fetched(async () => (await import('./CapitalGainReport')).CapitalGainReport),
  transactions_report: fetched(async () => (await import('./TransactionsReport')).TransactionsReport),
  mf_central_cg_statment: fetched(
    async () => (await import('./MFCentralCapitalGainStatment')).MFCentralCapitalGainStatment,
  ),
  mf_central_cg_history: fetched(
    async () => (await import('./MFCentralStatmentHistory')).MFCentralStatmentHistory,
  ),
});
