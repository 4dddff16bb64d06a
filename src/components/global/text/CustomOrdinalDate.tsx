import { useTranslation } from 'react-i18next';
import { Text, type TextOptions } from '../Text';
import testID from '../testID';
import type { TextVariant } from '../theme/textVariants';

interface CustomOrdinalDateProps extends Omit<TextOptions, 'variant'> {
  /** "5th Mar 2025". Without a date it means the first of a month. */
  date?: string;
  outerVariant: TextVariant;
  /** For the ordinal suffix after the day, such as "th". */
  innerVariant: TextVariant;
  dayKey?: string;
  suffixKey?: string;
}

/** A date whose ordinal suffix is smaller than the rest. */
export function CustomOrdinalDate(props: CustomOrdinalDateProps) {
  const { date, outerVariant, innerVariant, dayKey, suffixKey, ...text } = props;
  const { t } = useTranslation();
  const [, day, suffix, rest] = /^(\d+)(\S*)(.*)$/.exec(date ?? '') ?? [
    '',
    t('common.first'),
    t('common.st'),
    '',
  ];
  return (
    <Text variant={outerVariant} {...text} {...testID(dayKey)}>
      {day}
      <Text variant={innerVariant} {...text} {...testID(suffixKey)}>
        {suffix}
      </Text>
      {rest}
    </Text>
  );
}
