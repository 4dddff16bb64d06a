import { useTranslation } from 'react-i18next';
import { Text } from '#/components/global/Text';

/** Says where a report will be sent. */
export function DeliveryNote({ email }: { email?: string }) {
  const { t } = useTranslation();
  return (
    <Text variant="text12" color="greyText">
      {`${t('reports.your_report_shall_be_delivered')}\n`}
      <Text variant="text12SemiBold" color="primaryText">
        {email}
      </Text>
      {t('reports.in_excel_format')}
    </Text>
  );
}
