import type { AmountLimits } from '#/components/global/fields/amount';
import type { Tenure } from '#/components/global/fields/tenure';
import { testIds } from '#/components/global/testIds';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import type { TextKey } from '#/core/i18n/i18n';
import type { DepositOptions } from './options';

const ids = testIds.fdFlow;
const { pages } = analyticsKeys;

/** Fixed, recurring, and the fixed one that saves tax. */
export type DepositKind = 'FD' | 'RD' | 'TD';

interface KindOfDeposit {
  /** Its name among the bank's options. */
  option: keyof DepositOptions['DEPOSITINSTRUMENT']['BOSCODES'];
  /** The text `amountHint` repeats them. */
  limits: Required<AmountLimits>;
  /** Larger amounts can't be typed. */
  largest: number;
  /** The initial values of the form. */
  start: { amount: number; tenure: Tenure };
  /** Tenures to choose with one tap. */
  presets: Tenure[];
  amountLabel: TextKey;
  amountHint: TextKey;
  formPage: string;
  review: { title: TextKey; booked: TextKey; page: string };
  keys: {
    amount: string;
    amountHint: string;
    rate: string;
    maturityTitle: string;
    maturityAmount: string;
    balance: string;
    button: string;
  };
}

const tenure = (year: number, month = 0): Tenure => ({ year, month, day: 0 });

export const DEPOSIT_KINDS: Record<DepositKind, KindOfDeposit> = {
  FD: {
    option: 'FD',
    limits: { min: 5000, max: 49_900_000, step: 100 },
    largest: 99_999_999_999,
    start: { amount: 5000, tenure: tenure(2, 11) },
    presets: [tenure(1, 6), tenure(2, 11), tenure(4, 7)],
    amountLabel: 'fd.invest_amount',
    amountHint: 'fd.fd_min_max',
    formPage: pages.Deposits_FD,
    review: {
      title: 'fd.review_fd_title',
      booked: 'fd.fd_successfully_booked',
      page: pages.Review_Fixed_Deposit,
    },
    keys: {
      amount: ids.fd_textfield,
      amountHint: ids.fb_block_textField,
      rate: ids.fd_block1,
      maturityTitle: ids.fd_block2,
      maturityAmount: ids.fd_block3,
      balance: ids.fd_block5,
      button: ids.fb_footer_btn,
    },
  },
  RD: {
    option: 'RD',
    limits: { min: 500, max: 19_900_000, step: 100 },
    largest: 99_999_999_999,
    start: { amount: 500, tenure: tenure(2) },
    presets: [tenure(1), tenure(2), tenure(3)],
    amountLabel: 'fd.rd_amount',
    amountHint: 'fd.rd_min_max',
    formPage: pages.Deposits_RD,
    review: {
      title: 'fd.review_rd_title',
      booked: 'fd.rd_successfully_booked',
      page: pages.Review_Recurring_Deposit,
    },
    keys: {
      // These two identifiers are swapped in the registry.
      amount: ids.taxsave_textfield,
      amountHint: ids.taxsave_block_textField,
      rate: ids.rd_block1,
      maturityTitle: ids.rd_block2,
      maturityAmount: ids.rd_block3,
      balance: ids.rd_block5,
      button: ids.rd_footer_btn,
    },
  },
  TD: {
    option: 'TS',
    limits: { min: 5000, max: 150_000, step: 100 },
    largest: 99_999_999,
    start: { amount: 5000, tenure: tenure(5) },
    presets: [],
    amountLabel: 'fd.invest_amount',
    amountHint: 'fd.tsfd_min_max',
    formPage: pages.Deposits_Tax_Saving_FD,
    review: {
      title: 'fd.review_td_title',
      booked: 'fd.tax_saving_fd_successfully_booked',
      page: pages.Review_Tax_Saving_Fixed_Deposit,
    },
    keys: {
      amount: ids.rd_textfield,
      amountHint: ids.rd_block_textField,
      rate: ids.taxsave_block1,
      maturityTitle: ids.taxsave_block2,
      maturityAmount: ids.taxsave_block3,
      balance: ids.taxsave_block5,
      button: ids.taxsave_footer_btn,
    },
  },
};

export const bosCodeOf = (kind: DepositKind, { DEPOSITINSTRUMENT }: DepositOptions) =>
  DEPOSITINSTRUMENT.BOSCODES[DEPOSIT_KINDS[kind].option].value;

/** The kind of deposit for a product code. Unknown codes are fixed deposits. */
export const depositKindOf = (bosCode: string | undefined, options: DepositOptions): DepositKind =>
  (['RD', 'TD'] as const).find(kind => bosCodeOf(kind, options) === bosCode) ?? 'FD';
