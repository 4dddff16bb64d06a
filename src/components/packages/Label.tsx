import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import getTestIdProps from '../global/testID';
import { Box } from './Box';
import { Text } from './Text';
import type { ColorName } from './theme';

export interface LabelProps {
  text?: string;
  /** Replaces `text`. */
  children?: ReactNode;
  /** Shows a skeleton in place of the text. */
  loading?: boolean;
  textColor?: ColorName;
  color?: ColorName;
  icon?: ReactNode;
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
  testId = 'label',
}: LabelProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    alignSelf="flex-start"
    justifyContent="center"
    gap={4}
    width={loading ? 54 : undefined}
    height={loading ? 20 : undefined}
    paddingHorizontal={8}
    borderRadius={10}
    backgroundColor={loading ? 'NEUTRAL.200' : color}
    style={style}
    {...getTestIdProps('label')}
  >
    {!loading &&
      (children ?? (
        <Text size="xsmall" color={textColor} {...getTestIdProps(`${testId}_${text}`)}>
          {text}
        </Text>
      ))}
    {!loading && icon}
  </Box>
);
