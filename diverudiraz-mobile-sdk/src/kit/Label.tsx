import { cloneElement, type ReactElement, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import type { ColorName } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../settings/testIds';
import type { IconProps } from './icons';

interface LabelProps {
  text?: string;
  /** Stands in place of `text`. */
  children?: ReactNode;
  /** Holds the place of a text that isn't there yet. */
  loading?: boolean;
  textColor?: ColorName;
  color?: ColorName;
  icon?: ReactElement<IconProps>;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/** A small pill with a text. */
export const Label = ({
  text = '',
  children,
  loading = false,
  textColor = 'SHADES.INVERTED',
  color = 'PRIMARY.50',
  icon,
  style,
  testId = TestID.label,
}: LabelProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    alignSelf="flex-start"
    justifyContent="center"
    paddingHorizontal={8}
    borderRadius={10}
    backgroundColor={loading ? 'NEUTRAL.200' : color}
    style={[style, loading && { width: 54, height: 20 }]}
    {...getTestIdProps(TestID.label)}
  >
    {!loading &&
      (children ?? (
        <Text size="xsmall" color={textColor} {...getTestIdProps(`${testId}_${text}`)}>
          {text}
        </Text>
      ))}
    {!loading && icon && cloneElement(icon, { style: { marginLeft: 4 } })}
  </Box>
);
