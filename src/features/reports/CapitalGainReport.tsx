import { ReportForm } from './ReportForm';

/** The report on gains from the customer's funds with this bank. */
export const CapitalGainReport = () => (
  <ReportForm title="reports.capital_gain" kind="capital_gain" showsWholeEmail />
);
