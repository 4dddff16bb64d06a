import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useLook } from '#/components/packages/theme';
import { useOnChange } from '#/core/useOnChange';
import type { StringKey } from '../settings/strings';
import { useTranslations } from '../store/hooks';
import { Input } from './Input';
import { RadioButton } from './RadioButton';

/** Why a customer takes a consent back. */
export interface Feedback {
  reason?: string;
  /** In the customer's own words. */
  otherReason?: string;
}

/** The reason that asks for words. */
export const OTHERS = 'Others';

/** The names of texts; a value may also be a text itself. */
interface Option {
  key: string;
  value: string;
}

interface FeedbackFormProps {
  question?: string;
  options?: Option[];
  /** Hears of the answer at once, and of every change. */
  onChange?: (feedback: Feedback) => void;
  otherOptionMaxLength?: number;
  style?: StyleProp<ViewStyle>;
}

/** A question with reasons to choose from. */
export function FeedbackForm({
  question = '',
  options = [],
  onChange,
  otherOptionMaxLength = 100,
  style,
}: FeedbackFormProps) {
  const texts = useTranslations();
  const { colors, style: looks } = useLook().theme;
  const [chosen, setChosen] = useState<Option>();
  const [words, setWords] = useState('');
  const textOf = (key: string) => texts[key as StringKey];
  const label = chosen && textOf(chosen.key);
  // Words that were typed before another reason was chosen show no more, and aren't told.
  const otherReason = label === OTHERS ? words.trim() : '';
  useOnChange(`${chosen?.key} ${otherReason}`, () =>
    onChange?.({
      ...(chosen && { reason: textOf(chosen.value) ?? chosen.value }),
      ...(otherReason && { otherReason }),
    }),
  );
  return (
    <Box gap={12} padding={16} borderRadius={12} backgroundColor="NEUTRAL.50" style={style}>
      <Text font="semibold">{question}</Text>
      {options
        .filter(({ key }) => textOf(key))
        .map(option => (
          <RadioButton
            key={option.key}
            iconLeft
            label={textOf(option.key)}
            labelStyle={[looks.paragraph.small, { color: colors.NEUTRAL[600] }]}
            active={textOf(option.key) === label}
            onPress={() => setChosen(option)}
          />
        ))}
      {label === OTHERS && (
        <Input
          multiline
          numberOfLines={3}
          label={texts.reason}
          maxLength={otherOptionMaxLength}
          value={words}
          onChangeText={setWords}
          style={{ height: 90, textAlignVertical: 'top' }}
          containerStyle={{ marginTop: 8 }}
        />
      )}
    </Box>
  );
}
