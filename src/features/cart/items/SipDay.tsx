import { useTranslation } from 'react-i18next';
import { Text } from '#/components/global/Text';
import { CustomOrdinalDate } from '#/components/global/text/CustomOrdinalDate';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { ordinalOf } from './facts';

/** The day of the month on which a SIP takes money. */
export function SipDay({ day }: { day?: number }) {
  const { i18n } = useTranslation();
  if (!day) return <Text variant="text14SB">{HYPHEN_PLACEHOLDER}</Text>;
  return (
    <CustomOrdinalDate
      date={ordinalOf(day, i18n.language)}
      outerVariant="text14SB"
      innerVariant="text8B"
      color="primaryText"
    />
  );
}
