// Constants that nothing in this repository uses. They stay because others know their names.

/** The status of the last fetch of an account's data. */
export const FETCH_DATA_STATUSES = {
  DEFAULT: 'DEFAULT',
  INIT: 'INIT',
  READY: 'READY',
  RECEIVED: 'RECEIVED',
  FAILED: 'FAILED',
  FI: 'FI',
} as const;

export const NOTIFICATION_STATUS = { ACTIVE: 'ACTIVE' } as const;

// The passbook has no texts of its own for these: they come from the bank, if at all.

export const SliderTitleStringMap = {
  INTRO: 'sliderTitleIntro',
  AGGREGATOR: 'sliderTitleAggregator',
  ACCOUNT: 'sliderTitleAccount',
} as const;

export const SliderSubTitleStringMap = {
  INTRO: 'sliderSubTitleIntro',
  AGGREGATOR: 'sliderSubTitleSpend',
  ACCOUNT: 'sliderSubTitleAddAccount',
} as const;
