import { analyticsKeys } from '#/core/analyticsKeys';
import type { TextKey } from '#/core/i18n';
import { getFDDetails } from '../rules';

const { pages, cta } = analyticsKeys;

interface Kind {
  title: TextKey;
  accountLabel: TextKey;
  page: string;
  /** How another one is booked; a tax saver offers nothing but to wait. */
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

/** How the page of a deposit looks, by its product's code. */
export function kindOf(code?: string): Kind {
  const { isIncludesFD, isIncludesRD } = getFDDetails(code);
  if (isIncludesFD) return KINDS.fd;
  return isIncludesRD ? KINDS.rd : KINDS.taxSaver;
}

/** Both holders have to agree to what happens to such a deposit. */
export const isJoint = (mode = '') => /either|survivor/i.test(mode);
