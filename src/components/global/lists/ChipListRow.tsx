import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { SVGGoalIcon } from '#/icons';
import { Box } from '../Box';
import { Text } from '../Text';
import testID from '../testID';
import { type ColorName, colors } from '../theme/colors';
import { scale } from '../theme/scale';
import { borderRadii } from '../theme/spacing';
import { type TextVariant, textVariants } from '../theme/textVariants';

interface ChipListRowProps {
  /** Empty strings get no chip. */
  arrData?: (string | undefined)[];
  /** Goal categories, in the order of the chips. */
  iconData?: (number | string | undefined)[];
  iconSize?: number;
  variant?: TextVariant;
  color?: ColorName;
  backgroundColor?: ColorName;
  textStyle?: StyleProp<TextStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** The chips' test identifiers begin with it. Their index follows. */
  labelTestId?: string;
}

/** Small texts in rounded boxes, side by side. */
export function ChipListRow({
  arrData = [],
  iconData = [],
  variant = 'text12',
  iconSize = textVariants[variant].fontSize,
  color = 'primaryText',
  backgroundColor = 'text_100',
  textStyle,
  wrapperStyle,
  labelTestId = '',
}: ChipListRowProps) {
  if (!arrData.length) return null;
  return (
    <Box style={[styles.row, wrapperStyle]}>
      {arrData.map(
        (text, i) =>
          text && (
            <Box key={i} style={[styles.chip, { backgroundColor: colors[backgroundColor] }]}>
              {iconData[i] !== undefined && (
                <SVGGoalIcon xml={iconData[i]} width={iconSize} height={iconSize} customGoalType="small" />
              )}
              <Text
                variant={variant}
                color={color}
                numberOfLines={1}
                style={[styles.text, textStyle]}
                {...testID(labelTestId && labelTestId + i)}
              >
                {text}
              </Text>
            </Box>
          ),
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: scale(8) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    gap: scale(4),
    paddingVertical: scale(2),
    paddingHorizontal: scale(8),
    borderRadius: borderRadii.radius12,
  },
  text: { flexShrink: 1, lineHeight: scale(20) },
});
