import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { momentDate } from '#/core/dates';
import { Box } from '../Box';
import { Button } from '../buttons/Button';
import { SwipeableModal } from '../sheets/SwipeableModal';
import { Text } from '../Text';
import { DateWheel } from './DateWheel';

interface CalendarModelProps {
  isVisible: boolean;
  onClose: () => void;
  /** Receives the chosen start and today, the range's end. The owner closes the sheet. */
  onPress?: (start: Date, end: Date) => void;
}

/** The sheet in which the start of a range is chosen that ends today. It opens again where its wheel was left. */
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

/** It is drawn anew at each opening, so that "today" is the day on which the sheet opens. */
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
