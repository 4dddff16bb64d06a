import { ReportForm } from './ReportForm';

/** What the customer's funds with this bank have earned. */
export const CapitalGainReport = () => (
  <ReportForm title="reports.capital_gain" kind="capital_gain" showsWholeEmail />
);
