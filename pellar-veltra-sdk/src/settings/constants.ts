/** The customer's answer to a request for consent. */
export const HandleStatus = {
  ACCEPT: 'ACCEPT',
  DENY: 'DENY',
} as const;

export const Workflow = {
  LINKED_ACCOUNTS_APPROVAL: 'LINKED_ACCOUNTS_APPROVAL',
  ACCOUNT_DISCOVERY_APPROVAL: 'ACCOUNT_DISCOVERY_APPROVAL',
  FETCHING_ACCOUNTS: 'FETCHING_ACCOUNTS',
  LINK_ACCOUNTS: 'LINK_ACCOUNTS',
} as const;

/** The events that are reported to the bank's back-end. */
export const EventNames = {
  DISCOVERY_SUCCESS: 'DISCOVERY_SUCCESS',
  DISCOVERY_FAIL: 'DISCOVERY_FAIL',
} as const;

export const LOG_EVENT = {
  DECLINE_CONSENT: 'DECLINE_CONSENT',
} as const;

/** What a visit is about: bank accounts (CASA: current and savings accounts) or demat accounts. */
export const AssetType = {
  CASA: 'CASA',
  EQUITY: 'EQUITY',
} as const;
export type Flow = keyof typeof AssetType;

/** The template of the consent terms for each kind. */
export const ConsentTemplate = {
  CASA: 'BANK_ACCOUNT',
  EQUITY: 'DEMAT_ACCOUNT',
} as const;

export const AccountAgg = {
  PELLAR: 'pellar',
  ANUMATI: 'anumati',
} as const;

export const Environment = {
  DEV: 'DEV',
  TEST: 'TEST',
  PROD: 'PROD',
} as const;

export const ToastType = {
  SUCCESS: 'success',
  INFO: 'info',
  WARNING: 'warning',
  DESTRUCTIVE: 'destructive',
} as const;

export interface DepositoryRecord {
  fipId: string;
  fipName: string;
  abbrevation: string;
}

/** The depositories, which hold demat accounts. */
export const Depository: Record<string, DepositoryRecord> = {
  CDSLFIP: {
    fipId: 'CDSLFIP',
    fipName: 'Central Depository Services Limited',
    abbrevation: 'CDSL',
  },
  'fip@nsdl': {
    fipId: 'fip@nsdl',
    fipName: 'National Securities Depository Limited',
    abbrevation: 'NSDL',
  },
};

/** Their stand-ins in test builds. */
export const DepositoryTest: Record<string, DepositoryRecord> = {
  'fip@drelmo': {
    fipId: 'fip@drelmo',
    fipName: 'Drelmo',
    abbrevation: 'DRELMO',
  },
};

/** Why an account may be missing. */
export const ACCOUNT_FETCH_FAIL_CONDITIONS = {
  CASA: [
    {
      iconName: 'MobileBanking',
      message: 'bankAccountFetchFailCond1',
    },
    {
      iconName: 'Users',
      message: 'bankAccountFetchFailCond2',
    },
    {
      iconName: 'BankProcessing',
      message: 'bankAccountFetchFailCond3',
    },
    {
      iconName: 'Block',
      message: 'bankAccountFetchFailCond4',
    },
  ],
  EQUITY: [
    {
      iconName: 'MobileBanking',
      message: 'dematAccountFetchFailCond1',
    },
    {
      iconName: 'Users',
      message: 'dematAccountFetchFailCond2',
    },
    {
      iconName: 'BankProcessing',
      message: 'dematAccountFetchFailCond3',
    },
    {
      iconName: 'Block',
      message: 'dematAccountFetchFailCond4',
    },
  ],
};

/** The kinds of account that can be added, as their cards show them. */
export const accountTypeItems: {
  flow: Flow;
  title: string;
  description: string;
  icon: string;
  label?: string;
  /** The types of asset in such an account. */
  assetCodes: string[];
}[] = [
  {
    flow: 'CASA',
    title: 'bankAccount',
    description: 'bankAccountDesc',
    icon: 'Bank',
    assetCodes: ['DEPOSIT'],
  },
  {
    flow: 'EQUITY',
    title: 'dematAccount',
    description: 'dematAccountDesc',
    icon: 'Equity',
    label: 'new',
    assetCodes: ['EQUITIES', 'ETF'],
  },
];
