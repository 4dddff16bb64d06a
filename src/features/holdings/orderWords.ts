import type { ColorName } from '#/components/global/theme/colors';
import { switchInTranscationId } from '#/core/constants';
import type { TextKey } from '#/core/i18n';
import { typeWords } from '#/features/orderHistory/orderKinds';
import type { TransactionRecord } from '#/features/reporting/types';

interface OrderWords {
  /** What became of the units: they came, or they went. */
  effect: TextKey;
  color: ColorName;
  kind?: TextKey;
  /** English in every language. */
  note?: string;
}

const BUY = 1;
const COLORS: Record<number, ColorName> = { [BUY]: 'successStatusText', 2: 'failedStatusText' };

const PURCHASES = [1, 2, 75];
const SALES = [3, 4];
const MOVES = [10, 11, switchInTranscationId];
const BONUS = 5;

/** By how an order came about: once, or as an instalment of a plan. */
const KINDS: Record<number, [types: number[], kind: TextKey][]> = {
  1: [
    [[...PURCHASES, ...SALES], 'common.lump_sum'],
    [MOVES, 'switch.switch'],
  ],
  2: [
    [PURCHASES, 'common.sip'],
    [SALES, 'swp.swp'],
    [MOVES, 'stp.stp'],
  ],
};

/** The words for one of the orders that made a holding what it is: "Sell", "Switch". */
export function orderWords(order: TransactionRecord): OrderWords {
  const {
    transactionTypeId: type = 0,
    transactionSubType = 0,
    holdingCalculationBuySellType: side = 0,
  } = order;
  const { first, note } = typeWords(order);
  const isBonus = transactionSubType === 1 && type === BONUS;
  return {
    effect: first === 'transaction.idcw' ? first : side === BUY ? 'common.buy' : 'common.sell',
    color: COLORS[isBonus ? BUY : side] ?? 'processingStatusText',
    kind: KINDS[transactionSubType]?.find(([types]) => types.includes(type))?.[1],
    note,
  };
}
