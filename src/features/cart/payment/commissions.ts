import type { TextKey } from '#/core/i18n/i18n';

interface SchemeGroup {
  name: TextKey;
  /** Each kind of fund, and what the bank earns per year while the money stays invested. */
  rows: [kind: TextKey, trail: string][];
}

/** The commissions that the bank has to disclose before an order. */
export const COMMISSIONS: SchemeGroup[] = [
  {
    name: 'commission_term_condtion_modal.equity_schemes',
    rows: [
      ['commission_term_condtion_modal.equity_unds', '0.15% to 1.95%'],
      ['commission_term_condtion_modal.ells_funds', '0.75% to 1.75%'],
    ],
  },
  {
    name: 'commission_term_condtion_modal.hybrid_schemes',
    rows: [
      ['commission_term_condtion_modal.asset_allocationf_unds', '0.25% to 1.60%'],
      ['commission_term_condtion_modal.arbitrage_funds', '0.20% to 0.80%'],
      ['commission_term_condtion_modal.hybrid_funds', '0.30% to 1.70%'],
    ],
  },
  {
    name: 'commission_term_condtion_modal.debt_schemes',
    rows: [
      ['commission_term_condtion_modal.gilt_funds', '0.10% to 1.00%'],
      ['commission_term_condtion_modal.income_bond_funds', '0.03% to 1.30%'],
      ['commission_term_condtion_modal.short_term_funds', '0.05% to 0.85%'],
      ['commission_term_condtion_modal.liquid_floating_rate', '0.01% to 0.40%'],
    ],
  },
  {
    name: 'commission_term_condtion_modal.other_schemes',
    rows: [['commission_term_condtion_modal.index_funds', '0.10% to 0.85%']],
  },
];
