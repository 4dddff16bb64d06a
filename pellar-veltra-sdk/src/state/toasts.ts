import type { StyleProp, ViewStyle } from 'react-native';
import type { Theme } from '#/components/packages/theme';
import type { IconName } from '../icons/icons';
import type { ToastType } from '../settings/constants';

export type ToastKind = (typeof ToastType)[keyof typeof ToastType];

/** The toast above all screens. */
export interface ToastConfig {
  type: ToastKind;
  message: string;
  visible: boolean;
  /** Overrides the usual position of toasts. */
  style?: StyleProp<ViewStyle>;
  primaryIcon?: IconName;
  secondaryIcon?: IconName;
  /** Milliseconds until it disappears. With 0 it stays. */
  timer?: number;
}

export const NO_TOAST: ToastConfig = { type: 'success', message: '', visible: false };

/** The toast's colours: its background and its text. */
export function getToastConfig({ colors }: Theme, type: string) {
  const { SUCCESS, PRIMARY, WARNING, DESTRUCTIVE } = colors;
  const ramps = { success: SUCCESS, warning: WARNING, destructive: DESTRUCTIVE };
  const ramp = ramps[type as keyof typeof ramps];
  return ramp
    ? { primary: ramp[50], secondary: ramp[500] }
    : { primary: PRIMARY[100], secondary: PRIMARY[500] };
}
