/*
 * Stacks a translated label on a value. The parent chooses the looks by names from the theme, and
 * what it leaves out falls back to the defaults in the parameters.
 */
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TextKey } from '#/core/i18n/i18n';
import { Box } from '../Box';
import { Text } from '../Text';
import testID from '../testID';
import type { ColorName } from '../theme/colors';
import { scale } from '../theme/scale';
import type { SpacingName } from '../theme/spacing';
import type { TextVariant } from '../theme/textVariants';

interface InstrumentDetailsLabelValueProps {
  /**
   * A translation key, not the text to show.
   */
  label: TextKey;
  /** The values for the label's placeholders. */
  labelValues?: Record<string, unknown>;
  labelTestId?: string;
  labelVariant?: TextVariant;
  labelColor?: ColorName;
  /**
   * A size before scaling: it goes through `scale` during the render, so pass the plain number.
   */
  labelLineHeight?: number;
  /**
   * Shown as it is, so the parent has to format and translate it.
   */
  value: string;
  valueTestId?: string;
  valueVariant?: TextVariant;
  valueColor?: ColorName;
  valuePaddingTop?: SpacingName;
  /**
   * Comes after the default right margin, so `{ marginRight: 0 }` removes that margin.
   */
  boxStyle?: StyleProp<ViewStyle>;
}

/** A label with its value below it. */
export function InstrumentDetailsLabelValue({
  label,
  labelValues = {},
  labelTestId,
  labelVariant = 'text12M',
  labelColor = 'lightPlaceHolder',
  labelLineHeight = 20,
  value,
  valueTestId,
  valueVariant = 'text14Medium',
  valueColor = 'primaryText',
  valuePaddingTop = 'spacing2',
  boxStyle,
}: InstrumentDetailsLabelValueProps) {
  const { t } = useTranslation();
  return (
    <Box style={[{ marginRight: scale(20) }, boxStyle]}>
      <Text
        variant={labelVariant}
        color={labelColor}
        lineHeight={scale(labelLineHeight)}
        {...testID(labelTestId)}
      >
        {t(label, labelValues)}
      </Text>
      <Text variant={valueVariant} color={valueColor} paddingTop={valuePaddingTop} {...testID(valueTestId)}>
        {value}
      </Text>
    </Box>
  );
}
