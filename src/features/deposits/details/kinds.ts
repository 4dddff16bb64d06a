import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import type { TextKey } from '#/core/i18n/i18n';
import { getFDDetails } from '../rules';

const { pages, cta } = analyticsKeys;

interface Kind {
  title: TextKey;
  accountLabel: TextKey;
  page: string;
  /** How to book another deposit of this kind. Undefined for a tax saver. */
  booking?: { tab: number; link: string };
  isMonthly?: boolean;
}

const KINDS = {
  fd: {
    title: 'transaction.fd_detail',
    accountLabel: 'common.fd_ac_number',
    page: pages.Fixed_Deposit_Account_Landing_page,
    booking: { tab: 0, link: cta.Create_new_FD },
  },
  rd: {
    title: 'transaction.recurring_detail',
    accountLabel: 'common.rd_ac_number',
    page: pages.Recurring_Deposit_Account_Landing_page,
    booking: { tab: 1, link: cta.Create_new_RD },
    isMonthly: true,
  },
  taxSaver: {
    title: 'dashboard.tax_saving_deposit',
    accountLabel: 'common.ac_number',
    page: pages.Tax_Savings_Fixed_Deposit_Account_Landing_page,
  },
} satisfies Record<string, Kind>;

/** The texts and links of a deposit's page, by its product code. */
export function kindOf(code?: string): Kind {
  const { isIncludesFD, isIncludesRD } = getFDDetails(code);
  if (isIncludesFD) return KINDS.fd;
  return isIncludesRD ? KINDS.rd : KINDS.taxSaver;
}

/** Whether both holders have to agree to changes. */
export const isJoint = (mode = '') => /either|survivor/i.test(mode);
