import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import type { TextKey } from '#/core/i18n/i18n';
import { getFDDetails } from '../rules';

const { pages, cta } = analyticsKeys;

interface DepositPage {
  title: TextKey;
  accountLabel: TextKey;
  page: string;
  /** How to book another deposit of this kind. Undefined for a tax saver. */
  booking?: { tab: number; link: string };
  isMonthly?: boolean;
}

const DEPOSIT_PAGES = {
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
} satisfies Record<string, DepositPage>;

/** The texts and links of a deposit's page, by its product code. */
export function depositPageOf(code?: string): DepositPage {
  const { isIncludesFD, isIncludesRD } = getFDDetails(code);
  if (isIncludesFD) return DEPOSIT_PAGES.fd;
  return isIncludesRD ? DEPOSIT_PAGES.rd : DEPOSIT_PAGES.taxSaver;
}

/** Whether both holders have to agree to changes. */
export const isJoint = (mode = '') => /either|survivor/i.test(mode);
