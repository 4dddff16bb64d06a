import { memo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast, { BaseToast, type ToastConfig } from 'react-native-toast-message';
import { type ColorName, colors } from './theme/colors';
import { Fonts } from './theme/fonts';
import { getScreenWidth, scale } from './theme/scale';

const look = (background: ColorName, text: ColorName): ToastConfig[string] =>
  function CustomToast(toast) {
    return (
      <BaseToast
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
        {...toast}
      />
    );
  };

const kinds: ToastConfig = {
  success: look('successBackgroundColor', 'successTextColor'),
  error: look('errorBackgroundColor', 'errorTextColor'),
  info: look('warningBackgroundColor', 'warningTextColor'),
};

/** Where toasts appear. The root holds one, and so does every sheet while it is open. */
export const AppToast = memo(function AppToast() {
  const { top } = useSafeAreaInsets();
  return <Toast config={kinds} topOffset={Math.max(top, 30)} />;
});
