import type { TransactionRecord } from '#/bank/portfolio/types';
import type { ColorName } from '#/components/global/theme/colors';
import type { TextKey } from '#/core/i18n/i18n';
import { BONUS, getTransactionType, typeLabels } from '#/features/orderHistory/orderKinds';

interface OrderLabels {
  /** What happened to the units: they were added, or removed. */
  effect: TextKey;
  color: ColorName;
  kind?: TextKey;
  /** In English, whatever the app's language. */
  note?: string;
}

const BUY = 1;
const COLORS: Record<number, ColorName> = { [BUY]: 'successStatusText', 2: 'failedStatusText' };

/** The labels for an order in a holding's history: "Sell", "Switch". */
export function orderLabels(order: TransactionRecord): OrderLabels {
  const {
    transactionTypeId: type = 0,
    transactionSubType = 0,
    holdingCalculationBuySellType: side = 0,
  } = order;
  const { first, note } = typeLabels(order);
  const { mode, isBuy } = getTransactionType(order);
  const isBonus = transactionSubType === 1 && type === BONUS;
  return {
    effect: first === 'transaction.idcw' ? first : isBuy ? 'common.buy' : 'common.sell',
    color: COLORS[isBuy || isBonus ? BUY : side] ?? 'processingStatusText',
    kind: mode?.label,
    note,
  };
}
