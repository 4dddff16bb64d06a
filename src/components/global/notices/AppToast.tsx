import { memo, useEffect, useId, useLayoutEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast, { BaseToast, type BaseToastProps, type ToastConfig } from 'react-native-toast-message';
import { create } from 'zustand';
import { now } from '#/core/clock';
import { forgetToast, useToast } from '#/core/toasts';
import { WhenOpened } from '../sheets/WhenOpened';
import { type ColorName, colors } from '../theme/colors';
import { font } from '../theme/fonts';
import { getScreenWidth, scale } from '../theme/scale';

interface CustomToastProps extends BaseToastProps {
  background: ColorName;
  text: ColorName;
  isVisible?: boolean;
}

const CustomToast = ({ background, text, isVisible, ...toast }: CustomToastProps) => (
  <BaseToast
    {...toast}
    // Its text stays behind the screen's edge when the toast has gone.
    contentContainerProps={{ accessibilityRole: 'alert', 'aria-hidden': !isVisible }}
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
    text1NumberOfLines={6}
    text1Style={{
      ...font('medium'),
      fontSize: 12,
      marginBottom: 0,
      color: colors[text],
    }}
  />
);

/** The texts are darker than the theme has them for messages, so that they can be read in the sun. */
const kinds: ToastConfig = {
  success: toast => <CustomToast background="successBackgroundColor" text="successStatusText" {...toast} />,
  error: toast => <CustomToast background="errorBackgroundColor" text="stopStatusText" {...toast} />,
  info: toast => <CustomToast background="warningBackgroundColor" text="warning_800" {...toast} />,
};

/** The windows that can show toasts, the one in front last. */
const useWindows = create<string[]>(() => []);

/** Where toasts appear: in the window in front. The root holds one of these, and so does every sheet while it is open. */
export const AppToast = memo(function AppToast() {
  const id = useId();
  const isInFront = useWindows(windows => windows.at(-1) === id);
  useLayoutEffect(() => {
    useWindows.setState(windows => [...windows, id], true);
    return () => useWindows.setState(windows => windows.filter(one => one !== id), true);
  }, [id]);
  const isDue = useToast(({ toast }) => Boolean(toast));
  return isInFront && <WhenOpened isOpen={isDue}>{() => <ToastInFront />}</WhenOpened>;
});

function ToastInFront() {
  const { top } = useSafeAreaInsets();
  useEffect(() => {
    // A toast outlives the window that it was shown in: what is left of its time, it stands in this one.
    const { toast, until } = useToast.getState();
    const left = until - now();
    if (toast && left > 0) Toast.show({ ...toast, visibilityTime: left });
  }, []);
  return <Toast config={kinds} topOffset={Math.max(top, 30)} onHide={forgetToast} />;
}
