import type { StyleProp, ViewStyle } from 'react-native';
import getTestIdProps from '../global/testID';
import { LiveRegion } from '../LiveRegion';
import { Text } from './Text';
import { useSdkTheme } from './theme';

interface MessageTextProps {
  title: string;
  description: string;
  testId: string;
  style?: StyleProp<ViewStyle>;
}

/** The text of a full-page message. Screen readers announce it as soon as it shows. */
export function MessageText({ title, description, testId, style }: MessageTextProps) {
  const { scale } = useSdkTheme();
  return (
    <LiveRegion
      announcement={`${title} ${description}`}
      style={[{ gap: scale(8), paddingHorizontal: scale(20) }, style]}
    >
      <Text font="semibold" size="h5" align="center" {...getTestIdProps(`${testId}_title`)}>
        {title}
      </Text>
      <Text size="xsmall" color="NEUTRAL.700" align="center" {...getTestIdProps(`${testId}_description`)}>
        {description}
      </Text>
    </LiveRegion>
  );
}
