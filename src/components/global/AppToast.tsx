/*
 * Defines how the app's toasts look and where they are mounted. The toast library picks an entry
 * of `kinds` by the type of the toast, and each entry passes its pair of theme colours to the
 * shared `CustomToast`.
 */
import { memo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast, { BaseToast, type BaseToastProps, type ToastConfig } from 'react-native-toast-message';
import { type ColorName, colors } from './theme/colors';
import { Fonts } from './theme/fonts';
import { getScreenWidth, scale } from './theme/scale';

interface CustomToastProps extends BaseToastProps {
  background: ColorName;
  text: ColorName;
}

/**
 * `toast` is spread first, so the look set here wins over the same props of a single toast. The
 * height follows the text, which may take up to four lines.
 */
const CustomToast = ({ background, text, ...toast }: CustomToastProps) => (
  <BaseToast
    {...toast}
    style={{
      width: getScreenWidth(100) - scale(40),
      height: 'auto',
      borderRadius: 8,
      borderLeftWidth: 0,
      elevation: 0,
      backgroundColor: colors[background],
    }}
    contentContainerStyle={{ padding: 16, paddingHorizontal: 16 }}
    text1NumberOfLines={4}
    text1Style={{
      fontFamily: Fonts.medium,
      fontWeight: '500',
      fontSize: 12,
      marginBottom: 0,
      color: colors[text],
    }}
  />
);

const kinds: ToastConfig = {
  success: toast => <CustomToast background="successBackgroundColor" text="successTextColor" {...toast} />,
  error: toast => <CustomToast background="errorBackgroundColor" text="errorTextColor" {...toast} />,
  // Borrows the colours of a warning.
  info: toast => <CustomToast background="warningBackgroundColor" text="warningTextColor" {...toast} />,
};

/** Where toasts appear. The root holds one, and so does every sheet while it is open. */
export const AppToast = memo(function AppToast() {
  const { top } = useSafeAreaInsets();
  // Stays below a notch, but at least 30 from the top: an inset of 0 gives 30, one of 50 gives 50.
  return <Toast config={kinds} topOffset={Math.max(top, 30)} />;
});
