import { cloneElement, type ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { type ColorName, useSdkTheme } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../settings/testIds';

interface ExtraInfoProps {
  title?: string;
  description?: string;
  icon?: ReactElement<SvgProps> | null;
  color?: ColorName;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/** A coloured note. */
export function ExtraInfo({
  title = '',
  description = '',
  icon,
  color = 'TERTIARY.VIOLET.50',
  style,
  testId = TestID.extraInfo,
}: ExtraInfoProps) {
  const { scale } = useSdkTheme();
  return (
    <Box
      flexDirection="row"
      gap={8}
      padding={12}
      borderWidth={1}
      borderRadius={12}
      borderColor="NEUTRAL.200"
      backgroundColor={color}
      style={style}
      {...getTestIdProps(testId)}
    >
      {icon && cloneElement(icon, { width: scale(16), height: scale(16) })}
      <Box flex={1}>
        {title !== '' && (
          <Text font="semibold" {...getTestIdProps(`${testId}_title`)}>
            {title}
          </Text>
        )}
        <Text color="NEUTRAL.500" {...getTestIdProps(`${testId}_description`)}>
          {description}
        </Text>
      </Box>
    </Box>
  );
}
