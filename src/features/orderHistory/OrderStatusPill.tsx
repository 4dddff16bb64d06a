import { useTranslation } from 'react-i18next';
import type { TransactionRecord } from '#/bank/portfolio/types';
import { LabelPill } from '#/components/global/lists/LabelPill';
import { ORDER_STATUS_MAP, orderStatusOf } from './orderKinds';

interface OrderStatusPillProps {
  order: Pick<TransactionRecord, 'transactionStatus' | 'transactionStatusLabel'>;
}

/**
 * The status of an order. One that the app doesn't know has the bank's name: the order may be under way, and customers
 * who read "Failed" would place it again.
 */
export function OrderStatusPill({ order }: OrderStatusPillProps) {
  const { t } = useTranslation();
  const { transactionStatus: code = 0, transactionStatusLabel: bankName } = order;
  const { status, orderStatusBg, orderStatusColor } = orderStatusOf(code);
  const isUnknown = Boolean(bankName && !ORDER_STATUS_MAP[code]);
  return (
    <LabelPill
      label={isUnknown ? bankName : t(status)}
      textVariant="text12M"
      textColor={isUnknown ? 'expiredStatusText' : orderStatusColor}
      backgroundColor={isUnknown ? 'text_100' : orderStatusBg}
      containerStyle={{ alignSelf: 'auto' }}
    />
  );
}
