import type { TFunction } from 'i18next';
import type { TransactionRecord } from '#/bank/portfolio/types';
import type { GlyphName } from '#/components/global/pictures/glyphs';
import type { ColorName } from '#/components/global/theme/colors';
import { lumpsumTransactionSubType, SIPTransactionSubType, switchInTranscationId } from '#/core/constants';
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

const PURCHASES = [1, 2, 75];
const SALES = [3, 4];
/** Both sides of a switch and of a transfer. */
const MOVES = [10, 11, switchInTranscationId];

/** The kind of an order, by the bank's three codes. */
export function getTransactionType(order: Codes) {
  const { transactionTypeId: type = 0, transactionSubType, holdingCalculationBuySellType: side } = order;
  const isOnce = transactionSubType === lumpsumTransactionSubType;
  const isSystematic = transactionSubType === SIPTransactionSubType;
  return {
    isSwitch: isOnce && MOVES.includes(type),
    isStp: isSystematic && MOVES.includes(type),
    isSwp: isSystematic && SALES.includes(type),
    isSip: isSystematic && PURCHASES.includes(type),
    isLumpsum: isOnce && [...PURCHASES, ...SALES].includes(type),
    /** A dividend, paid out or reinvested. */
    isIDCW: type === 8 || type === 9,
    /** If the bank doesn't say which side it is on, its type does. */
    isBuy: side === 1 || (side !== 2 && PURCHASES.includes(type)),
  };
}

/** Changes of units without an order. The texts are in English, because the bank has no others. */
const TYPES_WITHOUT_ORDER: Record<number, string> = {
  5: 'Bonus',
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
  const kind = getTransactionType(order);
  const { transactionTypeId = 0, transactionSubType } = order;
  const note =
    DIVIDENDS[transactionTypeId] ??
    (transactionSubType === 1 ? TYPES_WITHOUT_ORDER[transactionTypeId] : undefined);
  if (kind.isSwitch) return { glyph: 'right-left', first: 'switch.switch' };
  if (kind.isStp) return { glyph: 'repeat', first: 'stp.stp', second: 'transaction.start' };
  if (kind.isSwp) return { glyph: 'arrow-up-from-bracket', first: 'swp.swp', second: 'transaction.start' };
  return {
    glyph: kind.isBuy ? 'plus' : 'minus',
    first: kind.isIDCW ? 'transaction.idcw' : kind.isBuy ? 'common.buy' : 'common.sell',
    second: kind.isSip ? 'common.sip' : kind.isLumpsum ? 'common.lump_sum' : undefined,
    note,
  };
}
