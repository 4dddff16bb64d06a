import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { dateFormats } from '#/core/constants';
import { type DateValue, formatDateWithCustomFormat, momentDate } from '#/core/dates/dates';
import { Box } from '../Box';
import { Button } from '../buttons/Button';
import { clampDate, type DateLimits, parseFieldDate } from '../fields/calendar';
import { DateWheel } from '../fields/DateWheel';
import { Separator } from '../layout/separators';
import { Text } from '../Text';
import { SwipeableModal } from './SwipeableModal';

export interface DatePickerModalProps extends DateLimits {
  isVisible: boolean;
  onClose: () => void;
  onDateSelect?: (date: Date) => void;
  title?: ReactNode;
  /** For a date of birth, which can't be after today. */
  dobPicker?: boolean;
  /** A date, or the value of a date field. */
  initialDate?: DateValue;
  /** The wheel's position before a date is chosen. By default today. */
  startsAt?: Date;
  testIdKey?: string;
}

/** A sheet to choose a date. It remembers the last position of its wheel. */
export function DatePickerModal({
  isVisible,
  onClose,
  onDateSelect,
  initialDate,
  ...content
}: DatePickerModalProps) {
  const start = parseFieldDate(initialDate);
  // Without the time, which may be the current one.
  const startDay = formatDateWithCustomFormat(start, dateFormats.YYYY_MM_DD);
  const [appliedStart, setAppliedStart] = useState(startDay);
  const [selectedDate, setSelectedDate] = useState<Date>();
  // The date was changed from outside, for example by a form's reset. The wheel starts from it again.
  if (startDay !== appliedStart) {
    setAppliedStart(startDay);
    setSelectedDate(undefined);
  }
  return (
    <SwipeableModal
      fullWidth
      topPaddingNone
      removeBottomSpacing
      alignItems="center"
      isVisible={isVisible}
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
      handleBackButton={onClose}
    >
      <Content
        {...content}
        date={selectedDate ?? start}
        onChange={setSelectedDate}
        onDone={date => {
          onClose();
          onDateSelect?.(date);
        }}
      />
    </SwipeableModal>
  );
}

interface ContentProps
  extends Pick<DatePickerModalProps, 'title' | 'dobPicker' | 'startsAt' | 'testIdKey'>,
    DateLimits {
  date?: Date;
  onChange: (date: Date) => void;
  onDone: (date: Date) => void;
}

/** Mounted again at each opening, so that "today" is correct. */
function Content({ title, dobPicker, startsAt, date, onChange, onDone, testIdKey, ...limits }: ContentProps) {
  const { t } = useTranslation();
  const [today] = useState(() => momentDate().toDate());
  // If the first possible date is in the future, today can't be the last one.
  const endsToday = dobPicker && !(limits.minimumDate && limits.minimumDate > today);
  const { minimumDate, maximumDate = endsToday ? today : undefined } = limits;
  const shown = clampDate(date ?? startsAt ?? today, { minimumDate, maximumDate });
  return (
    <>
      {title && (
        <Text variant="text18SB" textAlign="center" marginTop="spacing20">
          {title}
        </Text>
      )}
      <Separator opacity={title ? 1 : 0} />
      <DateWheel
        date={shown}
        onChange={onChange}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        testIdKey={testIdKey}
      />
      <Box width="100%">
        <Button addBottomSpacing label={t('common.done')} onPress={() => onDone(shown)} />
      </Box>
    </>
  );
}
