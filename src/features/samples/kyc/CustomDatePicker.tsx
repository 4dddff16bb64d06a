/*
 * Lets a date be typed as three numbers or picked from a calendar, and reports both in the same
 * form. Both ways write to one `date` state, which feeds the three inputs. A typed date is
 * reported when the year loses the focus, a picked one at once. Nothing is validated here, so a
 * parent has to expect empty parts and impossible dates.
 */
import { Fragment, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TextInput } from 'react-native';
import { Box } from '#/components/global/Box';
import { CalendarModel } from '#/components/global/fields/CalendarModel';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { font } from '#/components/global/theme/fonts';
import { scale } from '#/components/global/theme/scale';

/**
 * `part` names a field of the `date` state, and `as const` keeps it a literal type so that
 * `date[part]` compiles. The order is the order on the screen. A divider is drawn before the parts
 * other than `day`, so `day` has to stay first.
 */
const PARTS = [
  { part: 'day', label: 'auth.day', placeholder: 'auth.dd', maxLength: 2 },
  { part: 'month', label: 'auth.month', placeholder: 'auth.mm', maxLength: 2 },
  { part: 'year', label: 'auth.year', placeholder: 'auth.yyyy', maxLength: 4 },
] as const;

interface CustomDatePickerProps {
  /** Called with the date as typed, such as 5-7-1990, when the field for the year loses the focus. */
  updateData?: (date: string, field: 'dateOfBirth') => void;
}

/** A date that is typed into three fields, or chosen from the calendar. */
export function CustomDatePicker({ updateData }: CustomDatePickerProps) {
  const { t } = useTranslation();
  // The parts are strings, so a field can be empty and a typed 05 stays "05" instead of turning
  // into 5.
  const [date, setDate] = useState({ day: '', month: '', year: '' });
  /** It stays highlighted after it has lost the focus. */
  const [lastFocused, setLastFocused] = useState('');
  // Whether the calendar is open. The icon sets it; closing the calendar or picking a date clears
  // it.
  const [isPicking, setIsPicking] = useState(false);

  // Takes the date as an argument because `setDate` doesn't change `date` within the current
  // render: reading the state in `pick` would report the date from before the pick. Parts that are
  // still empty leave their hyphens, so a lone year gives "--1990".
  const report = ({ day, month, year }: typeof date) =>
    updateData?.(`${day}-${month}-${year}`, 'dateOfBirth');
  const pick = (picked: Date) => {
    // `getMonth` counts from 0, hence the + 1: 5 July 1990 becomes "5", "7" and "1990", and is
    // reported as 5-7-1990, without leading zeros.
    const [day, month, year] = [picked.getDate(), picked.getMonth() + 1, picked.getFullYear()].map(String);
    setDate({ day, month, year });
    report({ day, month, year });
    setIsPicking(false);
  };
  return (
    <Box flexDirection="row" alignItems="flex-end" gap={scale(12)}>
      {PARTS.map(({ part, label, placeholder, maxLength }) => (
        <Fragment key={part}>
          {part !== 'day' && <Box style={styles.divider} />}
          <Box flex={1}>
            <Text variant="text12" color="greyText">
              {t(label)}
            </Text>
            <TextInput
              accessibilityLabel={t(label)}
              placeholder={t(placeholder)}
              placeholderTextColor={colors.greyText}
              keyboardType="number-pad"
              returnKeyType="done"
              returnKeyLabel="Done"
              maxLength={maxLength}
              value={date[part]}
              onChangeText={text => setDate({ ...date, [part]: text })}
              onFocus={() => setLastFocused(part)}
              onBlur={() => part === 'year' && report(date)}
              style={[styles.text, part === lastFocused && styles.marked]}
            />
          </Box>
        </Fragment>
      ))}
      <FontIcon
        name="calendar-day"
        type="light"
        size={30}
        color={colors.primaryColor}
        onPress={() => setIsPicking(true)}
        accessibilityLabel={t('reports.select_date')}
        containerStyle={styles.calendar}
      />
      <CalendarModel isVisible={isPicking} onClose={() => setIsPicking(false)} onPress={pick} />
    </Box>
  );
}

/**
 * `marked` follows `text` in the style array, so its border colour wins. The `divider` is a thin
 * upright line that the rotation tilts into a slash.
 */
const styles = StyleSheet.create({
  text: {
    height: scale(40),
    padding: 0,
    borderBottomWidth: 1,
    borderColor: colors.grayBorder,
    ...font('medium'),
    fontSize: scale(16),
    color: colors.primaryText,
  },
  marked: { borderColor: colors.primaryColor },
  divider: {
    width: 1,
    height: scale(24),
    marginBottom: scale(8),
    backgroundColor: colors.grayBorder,
    transform: [{ rotate: '20deg' }],
  },
  calendar: { marginBottom: scale(5) },
});
