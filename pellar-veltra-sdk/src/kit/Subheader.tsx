import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { getTestIdProps, TestID } from '../settings/testIds';

interface SubheaderProps {
  title?: string;
  subtitle?: string;
  testId?: string;
  style?: StyleProp<ViewStyle>;
}

/** The heading of a list. */
export const Subheader = ({ title, subtitle = '', testId = TestID.subHeader, style }: SubheaderProps) => (
  <Box
    paddingTop={16}
    paddingBottom={10}
    paddingHorizontal={20}
    gap={4}
    style={style}
    {...getTestIdProps(testId)}
  >
    {title !== undefined && (
      <Text accessibilityRole="header" font="semibold" size="h5" {...getTestIdProps(`${testId}_title`)}>
        {title}
      </Text>
    )}
    <Text size="subHeading" color="NEUTRAL.700" {...getTestIdProps(`${testId}_description`)}>
      {subtitle}
    </Text>
  </Box>
);
