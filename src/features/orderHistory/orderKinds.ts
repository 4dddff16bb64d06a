import type { TFunction } from 'i18next';
import { type InvestmentMode, orderTypeOf } from '#/bank/cart/transactionType';
import type { TransactionRecord } from '#/bank/portfolio/types';
import type { GlyphName } from '#/components/global/pictures/glyphs';
import type { ColorName } from '#/components/global/theme/colors';
import { lumpsumTransactionSubType, SIPTransactionSubType } from '#/core/constants';
import type { TextKey } from '#/core/i18n/i18n';

interface OrderStatus {
  status: TextKey;
  orderStatusBg: ColorName;
  orderStatusColor: ColorName;
}

const WAITING = { orderStatusBg: 'processingStatusColor', orderStatusColor: 'warning_800' } as const;
const OVER = { orderStatusBg: 'failedStatusColor', orderStatusColor: 'failedStatusText' } as const;

/** The bank's codes for the status of an order. */
export const ORDER_STATUS = {
  initiated: 1,
  sentToFundHouse: 2,
  successful: 3,
  rejected: 4,
  rejectedByFundHouse: 5,
  cancelledByCustomer: 6,
  cancelledByManager: 7,
  paymentFailed: 8,
  failed: 9,
  inProgress: 10,
} as const;

/** The text and the colours for each status. */
export const ORDER_STATUS_MAP: Record<number, OrderStatus> = {
  [ORDER_STATUS.initiated]: { status: 'transaction.initiate', ...WAITING },
  [ORDER_STATUS.sentToFundHouse]: {
    status: 'transaction.sent_to_Amc',
    orderStatusBg: 'lightTertiaryViolet',
    orderStatusColor: 'inProgressStatusText',
  },
  [ORDER_STATUS.successful]: {
    status: 'transaction.successful',
    orderStatusBg: 'successStatusColor',
    orderStatusColor: 'successStatusText',
  },
  [ORDER_STATUS.rejected]: { status: 'transaction.rejected', ...OVER },
  [ORDER_STATUS.rejectedByFundHouse]: { status: 'transaction.rejectedByAMC', ...OVER },
  [ORDER_STATUS.cancelledByCustomer]: { status: 'transaction.cancelledByUser', ...OVER },
  [ORDER_STATUS.cancelledByManager]: { status: 'transaction.cancelledByRM', ...OVER },
  [ORDER_STATUS.paymentFailed]: { status: 'transaction.failed', ...OVER },
  [ORDER_STATUS.failed]: { status: 'transaction.failed', ...OVER },
  [ORDER_STATUS.inProgress]: { status: 'transaction.inProcess', ...WAITING },
};

/** Unknown statuses must not look like a success. */
export const orderStatusOf = (code: number = ORDER_STATUS.failed) =>
  ORDER_STATUS_MAP[code] ?? ORDER_STATUS_MAP[ORDER_STATUS.failed];

type Codes = Pick<
  TransactionRecord,
  'transactionTypeId' | 'transactionSubType' | 'holdingCalculationBuySellType'
>;

interface ModeDetails {
  /** The name in analytics. */
  id: number;
  label: TextKey;
  /** Without one, its orders are listed as "Buy" or "Sell". */
  glyph: GlyphName | undefined;
  /** The bank's code for its plans. */
  plan: number | undefined;
}

/** In the order of the filter. */
export const INVESTMENT_MODES: Record<InvestmentMode, ModeDetails> = {
  SIP: { id: 6, label: 'common.sip', glyph: undefined, plan: 1 },
  'Lump sum': { id: 7, label: 'common.lump_sum', glyph: undefined, plan: undefined },
  SWP: { id: 8, label: 'swp.swp', glyph: 'arrow-up-from-bracket', plan: 3 },
  STP: { id: 19, label: 'stp.stp', glyph: 'repeat', plan: 2 },
  Switch: { id: 10, label: 'switch.switch', glyph: 'right-left', plan: undefined },
};

/** The kind of an order, by the bank's three codes. */
export function getTransactionType(order: Codes) {
  const { transactionTypeId: id = 0, transactionSubType, holdingCalculationBuySellType: side } = order;
  const type = orderTypeOf(id, 'historyIds');
  const isOnce = transactionSubType === lumpsumTransactionSubType;
  const isSystematic = transactionSubType === SIPTransactionSubType;
  const mode = isOnce ? type?.once : isSystematic ? type?.monthly : undefined;
  return {
    /** Undefined for changes of units without an order, and for codes that the app doesn't know. */
    mode: mode && INVESTMENT_MODES[mode],
    /** A dividend, paid out or reinvested. */
    isIDCW: id in DIVIDENDS,
    /** If the bank doesn't say which side it is on, its type does. */
    isBuy: side === 1 || (side !== 2 && type?.side === 1),
  };
}

export const BONUS = 5;
/** Changes of units without an order. The texts are in English, because the bank has no others. */
const TYPES_WITHOUT_ORDER: Record<number, string> = {
  [BONUS]: 'Bonus',
  76: 'Transmission - IN',
  80: 'Transmission - OUT',
};
const DIVIDENDS: Record<number, string> = { 8: 'Payout', 9: 'Reinvestment' };

interface TypeLabels {
  glyph: GlyphName;
  first: TextKey;
  second?: TextKey;
  /** In English, whatever the app's language. */
  note?: string;
}

/** On a button, "Buy" is a verb. As the kind of an order, it is a noun. Most languages have two words for it. */
export const nounOf = (t: TFunction, key: TextKey) => t([`${key}_order` as TextKey, key]);

/** The texts for the kind of an order in a list. */
export function typeLabels(order: Codes): TypeLabels {
  const { mode, isIDCW, isBuy } = getTransactionType(order);
  const { transactionTypeId = 0, transactionSubType } = order;
  const note =
    DIVIDENDS[transactionTypeId] ??
    (transactionSubType === 1 ? TYPES_WITHOUT_ORDER[transactionTypeId] : undefined);
  if (mode?.glyph)
    return { glyph: mode.glyph, first: mode.label, second: mode.plan ? 'transaction.start' : undefined };
  return {
    glyph: isBuy ? 'plus' : 'minus',
    first: isIDCW ? 'transaction.idcw' : isBuy ? 'common.buy' : 'common.sell',
    second: mode?.label,
    note,
  };
}
