import { memo, useEffect, useId, useLayoutEffect } from 'react';
import { PixelRatio } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast, { BaseToast, type BaseToastProps, type ToastConfig } from 'react-native-toast-message';
import { create } from 'zustand';
import { now } from '#/core/clock';
import { clearToast, hideToasts, useToast } from '#/core/toasts';
import { LazyMount } from '../sheets/LazyMount';
import { type ColorName, colors } from '../theme/colors';
import { font } from '../theme/fonts';
import { getScreenWidth, scale } from '../theme/scale';

/** These text colours are darker than the theme's, to be readable in the sun. */
const toastTypes: ToastConfig = {
  success: toast => <CustomToast background="successBackgroundColor" text="successStatusText" {...toast} />,
  error: toast => <CustomToast background="errorBackgroundColor" text="stopStatusText" {...toast} />,
  info: toast => <CustomToast background="warningBackgroundColor" text="warning_800" {...toast} />,
};

/** The windows that can show toasts. The last one is in front. */
const useWindows = create<string[]>(() => []);

/** Shows the toasts. There is one in the app's root and one in each open sheet, and the one in front is used. */
export const AppToast = memo(function AppToast() {
  const id = useId();
  const isInFront = useWindows(windows => windows.at(-1) === id);
  useLayoutEffect(() => {
    useWindows.setState(windows => [...windows, id], true);
    return () => useWindows.setState(windows => windows.filter(other => other !== id), true);
  }, [id]);
  const isDue = useToast(({ toast }) => Boolean(toast));
  return isInFront && <LazyMount isOpen={isDue}>{() => <ToastInFront />}</LazyMount>;
});

function ToastInFront() {
  const { top } = useSafeAreaInsets();
  useEffect(() => {
    // When the window with a toast closes, the next one shows it for the rest of its time.
    const { toast, until } = useToast.getState();
    const remaining = until - now();
    if (toast && remaining > 0) Toast.show({ ...toast, visibilityTime: remaining });
  }, []);
  return <Toast config={toastTypes} topOffset={Math.max(top, 30)} onHide={clearToast} />;
}

interface CustomToastProps extends BaseToastProps {
  background: ColorName;
  text: ColorName;
  isVisible?: boolean;
}

/** The library never hides a toast that the customer touches at the end of its time. */
const hideIfOver = () => {
  if (now() >= useToast.getState().until) hideToasts();
};

const CustomToast = ({ background, text, isVisible, ...toast }: CustomToastProps) => (
  <BaseToast
    {...toast}
    // After the toast has gone, its text is still rendered, outside the screen.
    contentContainerProps={{ accessibilityRole: 'alert', 'aria-hidden': !isVisible, onTouchEnd: hideIfOver }}
    touchableContainerProps={{ accessible: false, focusable: false }}
    style={{
      width: getScreenWidth(100) - scale(40),
      height: 'auto',
      borderRadius: 8,
      borderLeftWidth: 0,
      elevation: 0,
      backgroundColor: colors[background],
    }}
    contentContainerStyle={{ padding: 16, paddingHorizontal: 16 }}
    // Larger letters need more lines for the same words.
    text1NumberOfLines={Math.ceil(6 * PixelRatio.getFontScale())}
    text1Style={{
      ...font('medium'),
      fontSize: 12,
      marginBottom: 0,
      color: colors[text],
    }}
  />
);
