// Constants that nothing in this repository uses. They stay because others know their names.

export const APP_LOCALES = { hi: 'hi' } as const;
export const NAVIGATION_DELAY = 100;
export const IST_TIMEZONE = 'Asia/Kolkata';
export const appUserOnboardingStages = { pan: 'pan', BlockCustomer: 'BlockCustomer' } as const;

/** The analytics channel of the introduction's screens. */
export const currentChannel: Record<string, string> = {
  landing: 'introduction',
  splash: 'introduction',
  'launch screen': 'introduction',
  'just\u00a0explore the app': 'introduction',
  "we'll keep you ahead": 'introduction',
};

export const error_status_code_401 = 401;
export const amountSlider = { min: 100_000, max: 200_000_000, steps: 50_000 } as const;

/** In months. */
export const yearSlider = { min: 12, max: 840, steps: 3 } as const;

export const SipStatus = {
  ACTIVE: 'Active',
  PAUSED: 'Paused',
  STOPPED: 'Stopped',
  EXPIRED: 'Expired',
} as const;

export const Mutual_Funds = 'mutual_funds';
export const taxSavingType = { TD: 'TD', TS: 'TS' } as const;
export const depositeOtpSendType = { mobileNo: 'mobileNo', emailID: 'emailID' } as const;

export const reviewDepositTitles = {
  creditAcNumber: 'Credit to A/c Number',
  acHolder: 'A/c Holder',
  interestEarned: 'Interest Earned',
} as const;
