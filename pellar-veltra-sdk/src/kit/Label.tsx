import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { type ColorName, Theme } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../settings/testIds';
import { InTheme } from './InTheme';

export interface LabelProps {
  text?: string;
  /** Holds the place of a text that isn't there yet. */
  loading?: boolean;
  textColor?: ColorName;
  color?: ColorName;
  icon?: ReactNode;
  theme?: Theme;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/** A small tag. */
export const Label = ({
  text = '',
  loading = false,
  textColor = 'SHADES.INVERTED',
  color = 'PRIMARY.50',
  icon,
  theme = Theme,
  style,
  testId = TestID.label,
}: LabelProps) => (
  <InTheme theme={theme}>
    {loading ? (
      <Box
        width={54}
        height={20}
        borderRadius={6}
        backgroundColor="NEUTRAL.200"
        style={style}
        {...getTestIdProps(TestID.label)}
      />
    ) : (
      <Box
        flexDirection="row"
        alignItems="center"
        alignSelf="flex-start"
        gap={4}
        paddingHorizontal={8}
        borderRadius={6}
        backgroundColor={color}
        style={style}
        {...getTestIdProps(TestID.label)}
      >
        <Text size="xsmall" color={textColor} {...getTestIdProps(`${testId}_${text}`)}>
          {text}
        </Text>
        {icon}
      </Box>
    )}
  </InTheme>
);
