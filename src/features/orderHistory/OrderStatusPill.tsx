import { useTranslation } from 'react-i18next';
import { LabelPill } from '#/components/global/lists/LabelPill';
import { orderStatusOf } from './orderKinds';

/** The status of an order. */
export function OrderStatusPill({ code }: { code?: number }) {
  const { t } = useTranslation();
  const { status, orderStatusBg, orderStatusColor } = orderStatusOf(code);
  return (
    <LabelPill
      label={t(status)}
      textVariant="text12M"
      textColor={orderStatusColor}
      backgroundColor={orderStatusBg}
      containerStyle={{ alignSelf: 'auto' }}
    />
  );
}
