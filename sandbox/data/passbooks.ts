/** An account in the passbook: how it was linked, and its state. */
export interface LinkSeed {
  /** SAVINGS and CURRENT are accounts at a bank, EQUITIES is one at a depository. */
  type: 'SAVINGS' | 'CURRENT' | 'EQUITIES';
  fipId: string;
  number: string;
  status?: 'ACTIVE' | 'PENDING' | 'FAILED' | 'EXPIRED' | 'REVOKED';
  /** False if the provider's latest data is more than a day old. */
  isUpdated?: boolean;
  dataFetchStatus?: 'DEFAULT' | 'INIT' | 'READY' | 'RECEIVED' | 'FAILED' | 'FI';
  /** The pattern of the account's transactions. */
  pattern?: 'salary' | 'household' | 'business' | 'quiet';
  /** A demat account has one link for its shares, and one for each further list of funds in it. */
  sharesLinked?: boolean;
  fundLinks?: number;
  /** Undefined for the usual balance of this pattern. */
  balance?: number;
}

interface PassbookSeed {
  links: LinkSeed[];
  /** The customer has agreed, but there is no data yet. */
  isWaiting?: boolean;
  hasNotices?: boolean;
}

const VELTRA: LinkSeed = {
  type: 'SAVINGS',
  fipId: 'VELTRA-FIP',
  number: '50100234871234',
  pattern: 'salary',
};
const NORTHGATE: LinkSeed = {
  type: 'SAVINGS',
  fipId: 'NORTHGATE-FIP',
  number: '20457713305678',
  pattern: 'household',
};

/** By the customer's key. All others have never given a consent. */
export const passbooks: Record<string, PassbookSeed> = {
  FULL: {
    hasNotices: true,
    links: [
      VELTRA,
      { ...NORTHGATE, isUpdated: false, dataFetchStatus: 'INIT' },
      {
        type: 'CURRENT',
        fipId: 'KAVERI-FIP',
        number: '91820045512201',
        status: 'EXPIRED',
        pattern: 'business',
      },
      {
        type: 'CURRENT',
        fipId: 'MALABAR-FIP',
        number: '33017788210452',
        status: 'REVOKED',
        pattern: 'business',
        balance: 142_760.4,
      },
      { type: 'CURRENT', fipId: 'GODAVARI-FIP', number: '60880013377319', status: 'PENDING' },
      { type: 'CURRENT', fipId: 'VELTRA-FIP', number: '50200078120096', status: 'FAILED' },
      { type: 'EQUITIES', fipId: 'CDSL', number: '1204720012345678', sharesLinked: true, fundLinks: 2 },
      { type: 'EQUITIES', fipId: 'CDSL', number: '1208160098761122', fundLinks: 2 },
      { type: 'EQUITIES', fipId: 'CDSL', number: '1203320055504433', sharesLinked: true, isUpdated: false },
      { type: 'EQUITIES', fipId: 'NSDL', number: 'IN30021412349087', sharesLinked: true },
    ],
  },
  /** One account of each kind, without any transactions. */
  SELLER: {
    links: [
      { ...VELTRA, number: '50100299120001', pattern: 'quiet' },
      { type: 'EQUITIES', fipId: 'NSDL', number: 'IN30021499912001', pattern: 'quiet' },
    ],
  },
  ADVISORY: {
    links: [
      { ...VELTRA, status: 'PENDING' },
      { ...NORTHGATE, status: 'PENDING' },
    ],
  },
  REBALANCE: { links: [], isWaiting: true },
  BIRTHDAY: { hasNotices: true, links: [{ ...VELTRA, number: '50100277007107' }] },
};
