/*
 * Draws a title above an Amount on a card that grows to share its row. While loading, the same box
 * stays as an empty grey block.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { type ColorName, useSdkTheme } from '#/components/packages/theme';
import { TestID } from '../../settings/testIds';
import { Amount } from '../text/Amount';

interface AmountCardProps {
  value?: number;
  title?: string;
  color?: ColorName;
  /**
   * Colours the title and the amount, so Amount's own red and green aren't used here.
   */
  textColor?: ColorName;
  loading?: boolean;
  /**
   * Comes last, so it also overrides the height and grey of the loading block.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Ends up on the amount, not on the card.
   */
  testID?: string;
}

/** A total on a small coloured card. */
export function AmountCard({
  value = 0,
  title,
  color = 'SUCCESS.500',
  textColor = 'SHADES.WHITE_00',
  loading = false,
  style,
  testID = TestID.amountCard,
}: AmountCardProps) {
  const { NEUTRAL } = useSdkTheme().theme.colors;
  return (
    <Box
      flexGrow={1}
      minWidth="45%"
      justifyContent="center"
      gap={2}
      paddingVertical={8}
      paddingHorizontal={16}
      borderRadius={12}
      backgroundColor={color}
      style={[loading && { minHeight: 58, backgroundColor: NEUTRAL[200] }, style]}
    >
      {!loading && (
        <>
          <Text size="xsmall" color={textColor}>
            {title}
          </Text>
          <Amount value={value} color={textColor} testID={testID} />
        </>
      )}
    </Box>
  );
}
