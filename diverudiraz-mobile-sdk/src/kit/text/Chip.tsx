/*
 * Draws a percentage in a rounded pill. The sign of the number picks the background and the arrow,
 * while the text colour stays the same for both.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import type { ColorName } from '#/components/packages/theme';
import { formatFloatNumber, isNumberNegative } from '../../format/numbers';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { getIcons } from '../icons';

interface ChipProps {
  /** In per cent. */
  label?: number | string | null;
  /**
   * True by default, so a caller has to pass false to get the arrow.
   */
  hideIcon?: boolean;
  labelColor?: ColorName;
  /**
   * Replaces the background for gains and losses alike; the arrow still follows the sign.
   */
  color?: ColorName;
  style?: StyleProp<ViewStyle>;
}

/** A pill with a percentage, green for a gain and red for a loss. */
export function Chip({ label, hideIcon = true, labelColor = 'SHADES.WHITE_00', color, style }: ChipProps) {
  const { arrowDown, arrowUp } = getIcons();
  // A label that is null or left out counts as 0, so the pill shows a zero percentage instead of
  // no number.
  const change = label ?? 0;
  const isNegative = isNumberNegative(change);
  const Arrow = isNegative ? arrowDown : arrowUp;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      alignSelf="flex-start"
      gap={4}
      paddingHorizontal={8}
      paddingVertical={2}
      borderRadius={20}
      backgroundColor={color ?? (isNegative ? 'DESTRUCTIVE.400' : 'SUCCESS.400')}
      style={style}
    >
      {!hideIcon && <Arrow />}
      <Text font="semibold" size="xsmall" color={labelColor} {...getTestIdProps(TestID.networthPercentage)}>
        {`${formatFloatNumber(change)}%`}
      </Text>
    </Box>
  );
}
