import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { CustomOrdinalDate } from '#/components/global/text/CustomOrdinalDate';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { ordinalOf } from './facts';

interface SipDayProps {
  day?: number;
  /** The card's place in its list. */
  index: number;
}

/** The day of the month on which a SIP takes money. */
export function SipDay({ day, index }: SipDayProps) {
  const { i18n } = useTranslation();
  return (
    <Box {...testID(testIds.diyFlow.diy_investment_cart_sip_date_value + index)}>
      {day ? (
        <CustomOrdinalDate
          date={ordinalOf(day, i18n.language)}
          outerVariant="text14SB"
          innerVariant="text8B"
          color="primaryText"
        />
      ) : (
        <Text variant="text14SB">{HYPHEN_PLACEHOLDER}</Text>
      )}
    </Box>
  );
}
