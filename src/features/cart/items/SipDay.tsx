import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { CustomOrdinalDate } from '#/components/global/text/CustomOrdinalDate';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { ordinalOf } from './reviewedItem';

interface SipDayProps {
  day?: number;
  testIdKey: string;
}

/** The day of the month on which a SIP is debited. */
export function SipDay({ day, testIdKey }: SipDayProps) {
  const { i18n } = useTranslation();
  return (
    <Box {...testID(testIdKey)}>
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
