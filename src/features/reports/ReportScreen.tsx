import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { lazyComponent } from '#/components/global/lazyComponent';
import { ReportList } from './ReportList';

/** Reports and statements on mutual funds. */
export const ReportScreen = createJourneyNavigator<'reports'>({
  report_list: ReportList,
  capital_gain_report: lazyComponent(async () => (await import('./CapitalGainReport')).CapitalGainReport),
  transactions_report: lazyComponent(async () => (await import('./TransactionsReport')).TransactionsReport),
  mf_central_cg_statment: lazyComponent(
    async () => (await import('./statements/MFCentralCapitalGainStatment')).MFCentralCapitalGainStatment,
  ),
  mf_central_cg_history: lazyComponent(
    async () => (await import('./statements/MFCentralStatmentHistory')).MFCentralStatmentHistory,
  ),
});
