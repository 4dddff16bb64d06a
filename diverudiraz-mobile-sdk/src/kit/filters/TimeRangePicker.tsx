/*
 * Shows the current period as an underlined button and lets the user swap it through a bottom
 * sheet. The parent owns the chosen range and gets each new choice through onChange, while this
 * component holds only whether the sheet is open. A TimeRange serves as a position in the options
 * list: it picks the label, marks the active option, and comes back as the index that the sheet
 * reports.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { getTransactionTimeRange, type TimeRange } from '../../format/months';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { getIcons } from '../icons';
import { BottomSheetOptions } from '../sheets/BottomSheetOptions';

interface TimeRangePickerProps {
  range: TimeRange;
  onChange: (range: TimeRange) => void;
  testId?: string;
}

/** The period that a list or chart shows. Pressing it offers the others. */
export function TimeRangePicker({
  range,
  onChange,
  testId = TestID.timeRangeFilterPress,
}: TimeRangePickerProps) {
  const texts = useTranslations();
  const { NEUTRAL } = useSdkTheme().theme.colors;
  const { ArrowDown } = getIcons();
  const [isOpen, setIsOpen] = useState(false);
  // The order of this array matters, because range indexes it directly. With range 0 the button
  // shows the text under options[0].key, and a tap on the second option calls onChange(1).
  const options = getTransactionTimeRange();
  return (
    <>
      <Pressable
        accessibilityRole="button"
        hitSlop={8}
        onPress={() => setIsOpen(!isOpen)}
        style={[styles.row, { borderColor: NEUTRAL[300] }]}
        {...getTestIdProps(testId)}
      >
        <Text font="semibold" size="h6">
          {texts[options[range].key]}
        </Text>
        <ArrowDown width={16} height={16} />
      </Pressable>
      <BottomSheetOptions
        title={texts.selectDuration}
        options={options}
        activeIndex={range}
        visible={isOpen}
        dismiss={() => setIsOpen(false)}
        onSelect={index => onChange(index as TimeRange)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingBottom: 4,
    borderBottomWidth: 1,
  },
});
