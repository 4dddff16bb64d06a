import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { Text } from '../Text';
import testID from '../testID';
import { testIds } from '../testIds';
import { lineWidth } from '../theme/scale';

interface FilterPillProps extends BoxProps {
  label: ReactNode;
  onPress?: () => void;
  isSelected?: boolean;
  /** The wider pills above the deposits. */
  isDepositFilterPills?: boolean;
  labelTestId?: string;
}

/** One filter in a row above a list. */
export function FilterPill({
  label,
  onPress,
  isSelected,
  isDepositFilterPills,
  labelTestId = testIds.commonConstantKeys.pill_key,
  ...box
}: FilterPillProps) {
  const unselectedColor = isDepositFilterPills ? 'lightPlaceHolder' : 'inactiveCellColor';
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={Boolean(isSelected)}
      hitSlop={{ top: 12, bottom: 12, left: 4, right: 4 }}
      onPress={onPress}
    >
      <Box
        borderWidth={lineWidth}
        borderRadius="rates"
        borderColor={isSelected ? 'primaryColor' : 'lightPlaceHolder'}
        backgroundColor={isSelected ? 'primaryColor' : 'mainBackground'}
        marginRight="spacing8"
        paddingHorizontal={isDepositFilterPills ? 'spacing16' : 'spacing8'}
        paddingVertical={isDepositFilterPills ? 'spacing4' : 'spacing1'}
        {...box}
      >
        <Text variant="text14" color={isSelected ? 'whiteText' : unselectedColor} {...testID(labelTestId)}>
          {label}
        </Text>
      </Box>
    </TouchableOpacity>
  );
}
