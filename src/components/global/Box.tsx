import type { ComponentRef, Ref } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { resolveStyle, type ThemedStyle } from './theme/resolveStyle';

export interface BoxProps extends Omit<ViewProps, keyof ThemedStyle>, ThemedStyle {
  ref?: Ref<ComponentRef<typeof View>>;
}

/** A view whose colours, spacing and radii are names from the theme. */
export function Box({ style, ...props }: BoxProps) {
  const [themed, rest] = resolveStyle(props);
  return <View {...rest} style={[themed as ViewStyle, style]} />;
}
