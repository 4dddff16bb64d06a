import type { TextKey } from '#/core/i18n/i18n';
import type { DematSummary } from './types';

export interface DematShare {
  label: TextKey;
  amount: number;
  percentage: number;
}

/** The value of a demat account and its parts, as far as they are known. With or without its mutual funds. */
export function figuresOf(summary: DematSummary = {}, withFunds: boolean) {
  const part = (label: TextKey, amount?: number | null, percentage?: number | null): DematShare => ({
    label,
    amount: amount ?? 0,
    percentage: percentage ?? 0,
  });
  if (!withFunds) {
    return {
      total: summary.totalMktVal_v1,
      parts: [
        part('common.stocks', summary.totalEquity_v1, summary.equityPercentage_v1),
        part('common.bonds_and_others', summary.totalOther_v1, summary.otherPercentage_v1),
      ],
    };
  }
  return {
    total: summary.totalMktVal,
    parts: [
      part('common.stocks', summary.totalEquity, summary.equityPercentage),
      part('common.mutual_funds', summary.totalMF, summary.mfPercentage),
      part('common.bonds_and_others', summary.totalOther, summary.otherPercentage),
    ].filter(({ amount, percentage }) => amount && percentage),
  };
}

/** True if there are no figures, or if the bank couldn't compute some of them. */
export const hasNullValue = (summary?: DematSummary) =>
  summary === undefined || Object.values(summary).includes(null);
