import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { type Theme, useLook } from '#/components/packages/theme';
import { useOnChange } from '#/core/useOnChange';
import { useTranslations } from '../state/SdkContext';
import { Input } from './Input';
import { InTheme } from './InTheme';
import { RadioButton } from './RadioButton';

/** Why a customer declines. */
export interface DeclineFeedback {
  reason?: string;
  /** In the customer's own words. */
  otherReason?: string;
}

/** The reason that asks for words. */
export const OTHERS = 'Others';

interface Option {
  key: string;
  value: string;
}

export interface FeedbackFormProps {
  question?: string;
  options?: Option[];
  /** Hears of the answer at once, and of every change. */
  onChange?: (feedback: DeclineFeedback) => void;
  otherOptionMaxLength?: number;
  theme?: Theme;
  style?: StyleProp<ViewStyle>;
}

/** A question with reasons to choose from. */
export function FeedbackForm({
  question = '',
  options = [],
  onChange,
  otherOptionMaxLength = 100,
  theme,
  style,
}: FeedbackFormProps) {
  const translate = useTranslations();
  const look = useLook();
  const [chosen, setChosen] = useState<Option>();
  const [words, setWords] = useState('');
  const label = chosen && translate(chosen.key);
  const hasWords = label === OTHERS;
  // Words that were typed before another reason was chosen show no more, and aren't told.
  const otherReason = hasWords ? words.trim() : '';
  useOnChange(`${chosen?.key} ${otherReason}`, () =>
    onChange?.({
      ...(chosen && { reason: translate(chosen.value) }),
      ...(otherReason && { otherReason }),
    }),
  );
  return (
    <InTheme theme={theme ?? look.theme}>
      <Box
        gap={12}
        padding={16}
        // The field brings room of its own.
        paddingBottom={hasWords ? 0 : 16}
        borderRadius={12}
        backgroundColor="NEUTRAL.50"
        style={style}
      >
        <Text font="semibold">{question}</Text>
        {options
          .filter(({ key }) => translate(key))
          .map(option => (
            <RadioButton
              key={option.key}
              iconLeft
              label={translate(option.key)}
              labelStyle={{ ...look.theme.style.paragraph.small, color: look.theme.colors.NEUTRAL[600] }}
              active={translate(option.key) === label}
              onPress={() => setChosen(option)}
            />
          ))}
        {hasWords && (
          <Input
            multiline
            numberOfLines={3}
            label={translate('reason')}
            maxLength={otherOptionMaxLength}
            value={words}
            onChangeText={setWords}
            style={{ height: look.scale(70), textAlignVertical: 'top' }}
            containerStyle={{ marginTop: look.scale(8) }}
          />
        )}
      </Box>
    </InTheme>
  );
}
