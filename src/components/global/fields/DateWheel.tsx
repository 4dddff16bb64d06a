import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { dateFormats } from '#/core/constants';
import { formatDateWithCustomFormat, momentDate } from '#/core/dates/dates';
import { Box } from '../Box';
import testID from '../testID';
import { padSingleDigitWithZero } from '../text/strings';
import type { ColorName } from '../theme/colors';
import { changeDatePart, clampDate, type DateLimits, dateChoices, monthNamesIn } from './calendar';
import { Wheel } from './Wheel';

interface DateWheelProps extends DateLimits {
  date: Date;
  onChange: (date: Date) => void;
  color?: ColorName;
  testIdKey?: string;
}

/** Three wheels for day, month and year. They offer only dates within the limits. */
export function DateWheel({ date, onChange, minimumDate, maximumDate, color, testIdKey }: DateWheelProps) {
  const { t, i18n } = useTranslation();
  const [today] = useState(() => momentDate().toDate());
  const limits = { minimumDate, maximumDate };
  const { years, months, days } = dateChoices(date, limits, today);
  const change = (part: Parameters<typeof changeDatePart>[1]) =>
    onChange(clampDate(changeDatePart(date, part), limits));

  const monthNames = monthNamesIn(i18n.language);
  const id = testIdKey && testIdKey + formatDateWithCustomFormat(date, dateFormats.DDMMYYYY_SLASH);
  return (
    <Box width="100%" flexDirection="row" paddingHorizontal="spacing20" {...testID(id)}>
      <Wheel
        label={t('common.days')}
        color={color}
        items={days.map(padSingleDigitWithZero)}
        value={padSingleDigitWithZero(date.getDate())}
        onChange={day => change({ day: Number(day) })}
      />
      <Wheel
        label={t('common.months')}
        color={color}
        items={months.map(month => monthNames[month])}
        value={monthNames[date.getMonth()]}
        onChange={name => change({ month: monthNames.indexOf(name) })}
      />
      <Wheel
        label={t('common.years')}
        color={color}
        items={years.map(String)}
        value={String(date.getFullYear())}
        onChange={year => change({ year: Number(year) })}
      />
    </Box>
  );
}
