import { type ComponentType, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useOnChange } from '#/core/hooks/useOnChange';
import { Box } from './Box';
import { Input } from './Input';
import { Text } from './Text';
import { useControlSize, useSdkTheme } from './theme';

/** Why a customer declines or revokes a consent. */
export interface Feedback {
  reason?: string;
  /** In the customer's own words. */
  otherReason?: string;
}

/** The reason that has to be explained in the customer's own words. */
const OTHERS = 'Others';

export const isAnswered = ({ reason, otherReason }: Feedback) =>
  Boolean(reason && (reason !== OTHERS || otherReason));

/** Translation keys. `value` may also be a plain text. */
interface Option {
  key: string;
  value: string;
}

export interface FeedbackFormProps {
  question?: string;
  options?: Option[];
  /** Called with the answer when the form opens, and at every change. */
  onChange?: (feedback: Feedback) => void;
  otherOptionMaxLength?: number;
  style?: StyleProp<ViewStyle>;
}

/** What each package provides itself. */
interface PackageProps {
  textOf: (key: string) => string | undefined;
  RadioButton: ComponentType<{
    label?: string;
    labelStyle?: StyleProp<TextStyle>;
    active?: boolean;
    iconLeft?: boolean;
    onPress?: () => void;
  }>;
  /** The height of the field for the customer's own words. */
  fieldHeight: number;
}

/** A question with reasons to choose from. */
export function FeedbackForm({
  question = '',
  options = [],
  onChange,
  otherOptionMaxLength = 100,
  style,
  textOf,
  RadioButton,
  fieldHeight,
}: FeedbackFormProps & PackageProps) {
  const { theme, scale } = useSdkTheme();
  const height = useControlSize(fieldHeight);
  const [chosen, setChosen] = useState<Option>();
  const [typedReason, setTypedReason] = useState('');
  const label = chosen && textOf(chosen.key);
  const needsText = label === OTHERS;
  // A text that was typed before another reason was chosen is neither shown nor reported.
  const otherReason = needsText ? typedReason.trim() : '';
  useOnChange(`${chosen?.key} ${otherReason}`, () =>
    onChange?.({
      ...(chosen && { reason: textOf(chosen.value) ?? chosen.value }),
      ...(otherReason && { otherReason }),
    }),
  );
  return (
    <Box
      gap={12}
      padding={16}
      // The field has its own space below it.
      paddingBottom={needsText ? 0 : 16}
      borderRadius={12}
      backgroundColor="NEUTRAL.50"
      style={style}
    >
      <Text font="semibold">{question}</Text>
      {options
        .filter(({ key }) => textOf(key))
        .map(option => (
          <RadioButton
            key={option.key}
            iconLeft
            label={textOf(option.key)}
            labelStyle={[theme.style.paragraph.small, { color: theme.colors.NEUTRAL[600] }]}
            active={textOf(option.key) === label}
            onPress={() => setChosen(option)}
          />
        ))}
      {needsText && (
        <Input
          multiline
          numberOfLines={3}
          label={textOf('reason')}
          maxLength={otherOptionMaxLength}
          value={typedReason}
          onChangeText={setTypedReason}
          testID="textInput"
          style={{ height, textAlignVertical: 'top' }}
          containerStyle={{ marginTop: scale(8) }}
        />
      )}
    </Box>
  );
}
