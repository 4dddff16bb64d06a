import type { ViewStyle } from 'react-native';
import { SafeAreaView, type SafeAreaViewProps } from '#/platform/SafeAreaView';
import { resolveStyle, type ThemedStyle } from '../theme/resolveStyle';

/** The outer frame of a screen: keeps clear of notches and of the home indicator. */
export function SafeArea({ style, ...props }: Omit<SafeAreaViewProps, keyof ThemedStyle> & ThemedStyle) {
  const [themed, rest] = resolveStyle(props);
  return <SafeAreaView {...rest} style={[themed as ViewStyle, style]} />;
}
