import { useTranslation } from 'react-i18next';
import { sipCalculateNextDate } from '#/bank/plans/planDates';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { CustomOrdinalDate } from '#/components/global/text/CustomOrdinalDate';
import { dateFormats, HYPHEN_PLACEHOLDER } from '#/core/constants';
import { formatDateWithCustomFormat, momentDate } from '#/core/dates/dates';
import { useToday } from '#/core/dates/useToday';
import { ordinalOf } from './reviewedItem';

const ids = testIds.diyFlow;

interface FirstDebitLineProps {
  day?: number;
  startDateForSip?: string;
}

/** The date on which a SIP is first debited. */
export function FirstDebitLine({ day, startDateForSip }: FirstDebitLineProps) {
  const { t, i18n } = useTranslation();
  const today = useToday();
  // An order may wait in the cart until its first day has passed.
  const isPast = momentDate(startDateForSip).isBefore(today, 'day');
  const first = day && isPast ? sipCalculateNextDate(day, today) : startDateForSip;
  const month = formatDateWithCustomFormat(first, dateFormats.ONLY_MMM) || HYPHEN_PLACEHOLDER;
  const textProps = { outerVariant: 'text12SB', innerVariant: 'text8B', color: 'primaryText' } as const;
  return (
    <Box padding="spacing8" borderRadius="radius8" backgroundColor="sipUpdateBoxColor">
      <Text variant="text12" color="primaryText" {...testID(ids.diy_investment_cart_sip_will_debited_on)}>
        <CustomOrdinalDate
          {...textProps}
          dayKey={ids.diy_investment_cart_first}
          suffixKey={ids.diy_investment_cart_st}
        />{' '}
        {t('common.sip_will_debited_on')}{' '}
        {day ? (
          <CustomOrdinalDate
            {...textProps}
            date={`${ordinalOf(day, i18n.language)} ${month}`}
            dayKey={ids.diy_investment_cart_frequency_day}
            suffixKey={ids.diy_investment_cart_frequency_day_suffix}
          />
        ) : (
          HYPHEN_PLACEHOLDER
        )}
        {t('common.sip_will_debited_on_extra_hindi')}
      </Text>
    </Box>
  );
}
