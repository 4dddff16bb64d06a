import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../Box';
import { Text } from '../Text';
import { colors } from '../theme/colors';
import { borderRadii } from '../theme/spacing';

const fade = [colors.mainBackground, colors.gradientSeparator] as const;
const along = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

interface AlternativeOptionDividerProps {
  children?: ReactNode;
  labelWidth?: number;
}

/** A short word, such as "or", between two bars that fade away from it. */
export const AlternativeOptionDivider = ({ children, labelWidth = 30 }: AlternativeOptionDividerProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    justifyContent="center"
    overflow="hidden"
    marginTop="spacing30"
    marginBottom="spacing20"
  >
    <LinearGradient colors={fade} {...along} style={styles.bar} />
    <Text
      variant="text12"
      color="primaryText"
      backgroundColor="mainBackground"
      style={{ width: labelWidth }}
      textAlign="center"
    >
      {children}
    </Text>
    <LinearGradient colors={[fade[1], fade[0]]} {...along} style={styles.bar} />
  </Box>
);

const styles = StyleSheet.create({
  bar: { flexShrink: 1, width: '48%', height: 4, borderRadius: borderRadii.radius2 },
});
