import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scaleByWidth } from '#/components/global/theme/scale';
import { borderRadii } from '#/components/global/theme/spacing';

interface StepIndicatorProps {
  count: number;
  label: string;
  isActive: boolean;
  isCompleted: boolean;
}

/** A step of the sign-up, with its number, or a tick once it is complete. */
export const StepIndicator = ({ count, label, isActive, isCompleted }: StepIndicatorProps) => (
  <Box
    accessible
    accessibilityState={{ selected: isActive }}
    // For screen readers in the browser.
    {...{ 'aria-current': isActive ? 'step' : undefined }}
    flexDirection="row"
    alignItems="center"
    flexShrink={1}
  >
    <Box style={[styles.mark, (isActive || isCompleted) && styles.reached, isCompleted && styles.done]}>
      {isCompleted ? (
        <FontIcon name="check" size={12} color={colors.whiteText} />
      ) : (
        <Text variant="text12" color={isActive ? 'primaryColor' : 'greyText'}>
          {count}
        </Text>
      )}
    </Box>
    <Text
      variant={isActive ? 'text12SB' : 'text12'}
      color="primaryText"
      marginHorizontal="spacing8"
      numberOfLines={1}
      style={styles.label}
    >
      {label}
    </Text>
  </Box>
);

const styles = StyleSheet.create({
  mark: {
    width: scaleByWidth(24),
    height: scaleByWidth(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: borderRadii.radiusCricle,
    borderColor: colors.grayBorder,
  },
  reached: { borderColor: colors.primaryColor },
  done: { backgroundColor: colors.primaryColor },
  label: { flexShrink: 1 },
});
