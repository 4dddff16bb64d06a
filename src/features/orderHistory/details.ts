import type { TransactionRecord } from '#/bank/portfolio/types';
import { dateFormats, HYPHEN_PLACEHOLDER } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import type { TextKey } from '#/core/i18n/i18n';
import { toFixedNumber } from '#/core/money/money';
import { getTransactionType, INVESTMENT_MODES, ORDER_STATUS } from './orderKinds';

interface DetailRow {
  title: TextKey;
  /** Undefined if there is none, or none yet. */
  value?: string;
  canCopy?: boolean;
}

/** The details of an order, apart from its fund and amount. The price is only shown once the order has gone through. */
export function detailRows(order: TransactionRecord): DetailRow[] {
  const { quantity, pricePerUnit, navDate, serviceProviderAccountNumber, userTransactionNumber } = order;
  const isDone = order.transactionStatus === ORDER_STATUS.successful;
  return [
    { title: 'transaction.units', value: quantity ? toFixedNumber(quantity, 3) : undefined },
    {
      title: 'transaction.nav',
      value: isDone && pricePerUnit !== undefined ? `₹${toFixedNumber(pricePerUnit, 4)}` : undefined,
    },
    {
      title: 'transaction.nav_date',
      value: isDone && navDate ? formatDateWithCustomFormat(navDate, dateFormats.DDMMMYY_DASH) : undefined,
    },
    { title: 'common.folio', value: serviceProviderAccountNumber || undefined },
    { title: 'dashboard.order_id', value: userTransactionNumber || undefined, canCopy: true },
  ];
}

/** The word before "Amount". */
export function amountPrefix(order: TransactionRecord): TextKey | undefined {
  const { mode } = getTransactionType(order);
  return mode === INVESTMENT_MODES.SWP ? 'transaction.withdrawal' : mode?.label;
}

/** "14:05:00" as "02:05 pm". */
export function timeConvert(time?: string): string {
  const [hours, minutes = ''] = (time ?? '').split(':');
  if (!hours) return HYPHEN_PLACEHOLDER;
  const hour = Number(hours) > 12 ? Number(hours) - 12 : Number(hours);
  const two = (part: string | number) => String(part).padStart(2, '0');
  return `${two(hour)}:${two(minutes)} ${Number(hours) >= 12 ? 'pm' : 'am'}`;
}

const FAILURES: unknown[] = [ORDER_STATUS.paymentFailed, ORDER_STATUS.failed];
const WAITING: unknown[] = [ORDER_STATUS.initiated, ORDER_STATUS.sentToFundHouse];
const WAITING_LABELS = ['Processing', 'In Progress'];

/** A note in addition to the status: why an order failed, or that its figures will follow. */
export function noteOf({ transactionStatus: status, transactionStatusLabel = '' }: TransactionRecord) {
  if (FAILURES.includes(status)) return 'failed';
  return WAITING.includes(status) || WAITING_LABELS.includes(transactionStatusLabel) ? 'waiting' : undefined;
}
