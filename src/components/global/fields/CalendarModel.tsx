import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { momentDate } from '#/core/dates/dates';
import { Box } from '../Box';
import { Button } from '../buttons/Button';
import { SwipeableModal } from '../sheets/SwipeableModal';
import { Text } from '../Text';
import { DateWheel } from './DateWheel';

interface CalendarModelProps {
  isVisible: boolean;
  onClose: () => void;
  /** Receives the chosen start, and today as the end of the range. It has to close the sheet. */
  onPress?: (start: Date, end: Date) => void;
}

/** A sheet to choose the start of a range that ends today. It remembers the last position of its wheel. */
export function CalendarModel({ isVisible, onClose, onPress }: CalendarModelProps) {
  const [start, setStart] = useState<Date>();
  return (
    <SwipeableModal
      fullWidth
      topPaddingNone
      removeBottomSpacing
      isVisible={isVisible}
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
    >
      <Content start={start} onChange={setStart} onPress={onPress} />
    </SwipeableModal>
  );
}

interface ContentProps extends Pick<CalendarModelProps, 'onPress'> {
  start?: Date;
  onChange: (start: Date) => void;
}

/** Mounted again at each opening, so that "today" is correct. */
function Content({ start, onChange, onPress }: ContentProps) {
  const { t } = useTranslation();
  const [today] = useState(() => momentDate().toDate());
  const shown = start ?? today;
  return (
    <>
      <Text variant="text16Bold" color="primaryText" margin="spacing20">
        {t('reports.set_to_date')}
      </Text>
      <DateWheel date={shown} onChange={onChange} maximumDate={today} color="primaryColor" />
      <Box width="100%">
        <Button addBottomSpacing label={t('common.save')} onPress={() => onPress?.(shown, today)} />
      </Box>
    </>
  );
}
