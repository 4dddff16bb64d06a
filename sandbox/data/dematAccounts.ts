import type { DematHolding } from '#/features/demat/types';

interface DematAccountSeed {
  /** The other holders besides the customer. */
  holders?: string[];
  /** Mutual funds in this account. They aren't in any of the customer's folios. */
  funds?: DematHolding[];
  /** Paper certificates that are being converted. */
  pending?: DematHolding[];
}

/** By the customer's key. Others with securities have one simple account. */
export const dematAccounts: Record<string, DematAccountSeed[]> = {
  FULL: [
    {
      funds: [
        {
          instrumentName: 'Aravalli Liquid ETF',
          isin: 'INF204KB14I2',
          accountType: 'Free Balance',
          quantity: 30,
          currentValue: 30_000,
          sectp: 'MF',
        },
      ],
    },
    {
      holders: ['Karthik Raghunathan'],
      funds: [
        {
          instrumentName: 'Harbour Gold ETF',
          isin: 'INF917K01HG5',
          accountType: 'Free Balance',
          quantity: 150,
          currentValue: 12_000,
          sectp: 'MF',
        },
      ],
    },
  ],
  BIG: [
    {
      holders: ['Padmavathi Lakshminarayanan Subrahmanyeshwari', 'Anantapadmanabhan Subrahmanyeshwari'],
      pending: [
        {
          instrumentName: 'Navratna Motors Ltd',
          isin: 'INE155A01022',
          accountType: 'Pending Demat',
          quantity: 250,
          currentValue: 187_500,
          sectp: 'EQ',
        },
        {
          instrumentName: '8.20% Kaveri Infrastructure Bonds 2031',
          isin: 'INE053F07AB5',
          accountType: 'Pending Demat',
          quantity: 40,
          sectp: 'OT',
        },
      ],
    },
  ],
};
