/*
 * Draws an input whose label lies in the text's place while the field is empty and without focus,
 * and otherwise moves to the top in a smaller variant. The text belongs to the parent: typing goes
 * out through `setVal` and comes back through `value`. Only the focus and the open date sheet are
 * local state.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type KeyboardTypeOptions, StyleSheet, TextInput } from 'react-native';
import { Box } from '../Box';
import FontIcon from '../pictures/FontIcon';
import { DatePickerModal } from '../sheets/DatePickerModal';
import { Text } from '../Text';
import { colors } from '../theme/colors';
import { font } from '../theme/fonts';
import { scale } from '../theme/scale';

interface MaterialInputProps {
  label: string;
  /**
   * Turned into a string for the input, so the number 0 counts as text and raises the label.
   */
  value?: string | number;
  /**
   * Gets a string, even where `value` is a number.
   */
  setVal?: (text: string) => void;
  keyboardType?: KeyboardTypeOptions;
  /**
   * Reaches only the text input. The icons at the end don't depend on it.
   */
  editable?: boolean;
  /** A calendar at the field's end, which opens a date sheet. */
  showModal?: boolean;
  /**
   * Receives the date picked in the sheet. The field doesn't write it into its text, so the parent
   * has to format it and pass it as `value`.
   */
  setDob?: (date: Date) => void;
  /** An arrow at the field's end. */
  showRelation?: boolean;
  /**
   * Called by the arrow only, not by a press on the field.
   */
  onPress?: () => void;
}

/** A text field with only a line below it, and its label above. */
export function MaterialInput({
  label,
  value = '',
  setVal,
  keyboardType,
  editable,
  showModal,
  setDob,
  showRelation,
  onPress,
}: MaterialInputProps) {
  const { t } = useTranslation();
  const [focused, setFocused] = useState(false);
  const [isPicking, setIsPicking] = useState(false);
  const text = String(value);
  // Typed text would run into a lowered label, so the label stays up after the focus is gone,
  // until the text is empty.
  const isRaised = focused || text !== '';
  return (
    <Box
      flexDirection="row"
      alignItems="flex-end"
      height={scale(56)}
      borderBottomWidth={1}
      borderColor={focused ? 'primaryColor' : 'cardBorderColor'}
    >
      <Text
        variant={isRaised ? 'text12' : 'text16M'}
        color="greyText"
        style={isRaised ? styles.raised : styles.lowered}
      >
        {label}
      </Text>
      <TextInput
        accessibilityLabel={label}
        keyboardType={keyboardType}
        editable={editable}
        value={text}
        onChangeText={setVal}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.text}
      />
      {showModal && (
        <FontIcon
          name="calendar-day"
          type="light"
          size={scale(20)}
          color={colors.primaryColor}
          onPress={() => setIsPicking(true)}
          accessibilityLabel={t('reports.select_date')}
          containerStyle={styles.icon}
        />
      )}
      {showRelation && (
        <FontIcon
          name="angle-down"
          size={scale(18)}
          color={colors.greyText}
          onPress={onPress}
          accessibilityLabel={label}
          containerStyle={styles.icon}
        />
      )}
      <DatePickerModal isVisible={isPicking} onClose={() => setIsPicking(false)} onDateSelect={setDob} />
    </Box>
  );
}

/**
 * The label is positioned absolutely and takes no room in the row. The input fills what the icons
 * leave, and `minWidth: 0` lets it shrink for them.
 */
const styles = StyleSheet.create({
  raised: { position: 'absolute', top: 0 },
  lowered: { position: 'absolute', bottom: scale(8) },
  text: {
    flex: 1,
    minWidth: 0,
    height: scale(40),
    padding: 0,
    ...font('medium'),
    fontSize: scale(16),
    color: colors.primaryText,
  },
  icon: { paddingVertical: scale(10) },
});
