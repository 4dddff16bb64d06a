/** A bank or depository that the aggregator can ask, and its behaviour. */
export interface Provider {
  fipId: string;
  fipName: string;
  /** The number of accounts that it finds for every customer. */
  accountCount: number;
  fiTypes: string[];
  /** "N": the bank's own list has it, but the app doesn't offer it. */
  enable: 'Y' | 'N';
  hasLogo: boolean;
  lowSuccessRatio: boolean;
  /** It can never be reached. */
  isDown: boolean;
}

const bank = (
  fipId: string,
  fipName: string,
  accountCount: number,
  more: Partial<Provider> = {},
): Provider => ({
  fipId,
  fipName,
  accountCount,
  fiTypes: ['DEPOSIT'],
  enable: 'Y',
  hasLogo: true,
  lowSuccessRatio: false,
  isDown: false,
  ...more,
});

export const BANKS: Provider[] = [
  bank('VELTRA-FIP', 'Veltra Bank', 3),
  bank('INDUS-FIP', 'Indus Crest Bank', 2),
  bank('NORTHGATE-FIP', 'Northgate Bank', 1),
  bank('TWELVE-FIP', 'Sahyadri Cooperative Bank of Maharashtra', 12),
  bank('EMPTY-FIP', 'Coral Coast Bank', 0),
  bank('DOWN-FIP', 'Meghna Gramin Bank', 1, { isDown: true }),
  bank('SLOW-FIP', 'Deccan Merchants Bank', 2, { lowSuccessRatio: true }),
  bank('sbi-fip', 'State Union Bank', 2),
  bank('PLAIN-FIP', 'Lotus Small Finance Bank', 1, { hasLogo: false }),
  bank('CLOSED-FIP', 'Old Harbour Bank', 1, { enable: 'N' }),
  ...['Aravalli', 'Brahmaputra', 'Chilika', 'Godavari', 'Kaveri', 'Malabar', 'Nilgiri', 'Vindhya'].map(name =>
    bank(`${name.toUpperCase()}-FIP`, `${name} Bank`, 1),
  ),
];

const DEPOSITORIES: Provider[] = [
  bank('fip@drelmo', 'Drelmo', 12, { fiTypes: ['EQUITIES', 'ETF'] }),
  bank('CDSLFIP', 'Central Depository Services Limited', 2, { fiTypes: ['EQUITIES', 'ETF'] }),
  bank('fip@nsdl', 'National Securities Depository Limited', 1, { fiTypes: ['EQUITIES'] }),
];

export const providerOf = (fipId: string) =>
  [...BANKS, ...DEPOSITORIES].find(provider => provider.fipId === fipId);

export interface Account {
  accType: string;
  accRefNumber: string;
  maskedAccNumber: string;
  FIType: string;
}

/** The accounts that a provider finds. */
export const accountsAt = ({ fipId, accountCount, fiTypes }: Provider): Account[] =>
  Array.from({ length: accountCount }, (_, index) => ({
    accType: fiTypes[0] === 'DEPOSIT' ? (index % 3 === 1 ? 'CURRENT' : 'SAVINGS') : 'DEFAULT',
    accRefNumber: `${fipId}-ACC-${index + 1}`,
    maskedAccNumber: `XXXXXX${4101 + index * 37}`,
    FIType: fiTypes[index % fiTypes.length],
  }));
