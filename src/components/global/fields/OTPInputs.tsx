import { StyleSheet } from 'react-native';
import { Cursor } from 'react-native-confirmation-code-field';
import { Text } from '../Text';
import { spacing } from '../theme/spacing';
import { CodeCells } from './CodeCells';

interface OTPInputsProps {
  value: string;
  setValue?: (text: string) => void;
}

/** A field for a four-digit code. The digits are visible. */
export const OTPInputs = ({ value, setValue = () => {} }: OTPInputsProps) => (
  <CodeCells
    value={value}
    setValue={setValue}
    cellCount={4}
    textContentType="oneTimeCode"
    autoComplete="one-time-code"
    accessibilityLabel="OTP"
    rowStyle={styles.row}
    cell={(character, isFocused) => (
      <Text variant="text16M" color="primaryText">
        {character || (isFocused && <Cursor />)}
      </Text>
    )}
  />
);

const styles = StyleSheet.create({
  row: { justifyContent: 'flex-start', columnGap: spacing.spacing8, marginVertical: spacing.spacing10 },
});
