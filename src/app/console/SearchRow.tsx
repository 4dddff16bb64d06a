import { Pressable, Text, TextInput, View } from 'react-native';
import { commonStyles } from './commonStyles';

interface SearchRowProps {
  placeholder: string;
  value: string;
  onChange: (text: string) => void;
  /** The text of the button that clears the field. `clearLabel` is for screen readers. */
  clear?: string;
  clearLabel?: string;
}

export function SearchRow({ placeholder, value, onChange, clear = '✖️', clearLabel }: SearchRowProps) {
  return (
    <View style={commonStyles.searchRow}>
      <TextInput
        style={[commonStyles.field, commonStyles.fill]}
        placeholder={placeholder}
        aria-label={placeholder}
        value={value}
        onChangeText={onChange}
        autoCorrect={false}
        autoCapitalize="none"
      />
      {value !== '' && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={clearLabel}
          style={commonStyles.clear}
          onPress={() => onChange('')}
        >
          <Text style={commonStyles.bold}>{clear}</Text>
        </Pressable>
      )}
    </View>
  );
}
