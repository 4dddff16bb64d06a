import { cloneElement, type ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import type { ColorName } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../settings/testIds';
import type { IconProps } from './icons';
import { Label } from './Label';
import { MarkupText } from './MarkupText';

interface MarkupLabelProps {
  text?: string;
  loading?: boolean;
  textColor?: ColorName;
  color?: ColorName;
  icon?: ReactElement<IconProps>;
  style?: StyleProp<ViewStyle>;
}

/** A small pill whose text may have bold words. */
export function MarkupLabel({
  text,
  loading,
  textColor,
  color = 'PRIMARY.50',
  icon,
  style,
}: MarkupLabelProps) {
  if (loading) return <Label loading style={style} />;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      alignSelf="flex-start"
      justifyContent="center"
      paddingHorizontal={8}
      borderRadius={10}
      backgroundColor={color}
      style={style}
      {...getTestIdProps(TestID.label)}
    >
      <MarkupText text={text} color={textColor ?? 'SHADES.INVERTED'} />
      {icon && cloneElement(icon, { style: { marginLeft: 4 } })}
    </Box>
  );
}
