import { memo, useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast, {
  BaseToast,
  type BaseToastProps,
  type ToastConfig,
  type ToastShowParams,
} from 'react-native-toast-message';
import { now } from '#/core/clock';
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
      fontWeight: '500',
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

/** The toast on the screen, and until when. */
let current: { toast: ToastShowParams; until: number } | null = null;

const remember = (toast: ToastShowParams) => {
  current = { toast, until: now() + (toast.visibilityTime ?? 4000) };
};
const forget = () => {
  current = null;
};

/**
 * A toast outlives the window that it was shown in: what is left of its time, it stands in the one in front. One that was
 * called off there goes here as well.
 */
function showInFront() {
  const left = current ? current.until - now() : 0;
  if (current && left > 0) Toast.show({ ...current.toast, visibilityTime: left });
  else Toast.hide();
}

/** Where toasts appear. The root holds one, and so does every sheet while it is open. */
export const AppToast = memo(function AppToast() {
  const { top } = useSafeAreaInsets();
  useEffect(() => {
    showInFront();
    return showInFront;
  }, []);
  return <Toast config={kinds} topOffset={Math.max(top, 30)} onShow={remember} onHide={forget} />;
});
