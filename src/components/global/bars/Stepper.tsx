import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Box } from '../Box';
import FontIcon from '../pictures/FontIcon';
import { Text } from '../Text';
import { colors } from '../theme/colors';
import { scale } from '../theme/scale';
import { borderRadii } from '../theme/spacing';

export type StepStatus = 'DEFAULT' | 'CURRENT' | 'PROCESSING' | 'FAILED' | 'DONE';

export interface Step {
  status?: StepStatus;
  label?: string;
  /** Replaces the label. */
  header?: ReactNode;
  content?: ReactNode;
}

/** A vertical list of steps, each with a mark for its status. */
export const Stepper = ({ steps }: { steps: Step[] }) => (
  <Box width="100%">
    {steps.map(({ status = 'DEFAULT', label, header, content }, index) => {
      const isLast = index === steps.length - 1;
      return (
        <Box key={index} flexDirection="row" minHeight={isLast ? undefined : scale(80)}>
          <Box alignItems="center" marginRight="spacing12">
            {marks[status]}
            {!isLast && <Box style={styles.connector} />}
          </Box>
          <Box flex={1} paddingBottom={isLast ? 'spacing0' : 'spacing12'}>
            {header ?? (
              <Text variant="text12SB" color="primaryText">
                {label}
              </Text>
            )}
            {content}
          </Box>
        </Box>
      );
    })}
  </Box>
);

const SIZE = 18;

const styles = StyleSheet.create({
  mark: { width: SIZE, height: SIZE, borderRadius: borderRadii.radiusCricle },
  waiting: { borderWidth: 2, borderColor: colors.cardBorderColor },
  current: { borderWidth: 5, borderColor: colors.stepperBg, backgroundColor: colors.successColor },
  connector: { flex: 1, borderLeftWidth: 1, borderStyle: 'dashed', borderColor: colors.stepperBorder },
});

const marks: Record<StepStatus, ReactNode> = {
  DEFAULT: <Box style={[styles.mark, styles.waiting]} />,
  CURRENT: <Box style={[styles.mark, styles.current]} />,
  PROCESSING: <ActivityIndicator aria-hidden size={SIZE} color={colors.primaryColor} />,
  FAILED: <FontIcon name="times-circle" type="solid" size={SIZE} color={colors.error} />,
  DONE: <FontIcon name="check-circle" type="solid" size={SIZE} color={colors.successColor} />,
};
