import { Toast as PackageToast, type ToastProps as PackageToastProps } from '#/components/packages/Toast';
import { useSdkTheme } from '#/components/packages/theme';
import { Config } from '../settings/config';
import { getToastConfig, type ToastKind } from '../state/toasts';

interface ToastProps extends PackageToastProps {
  type?: ToastKind;
}

/** A coloured strip with a message. It disappears by itself, unless its `timer` is 0. */
export function Toast({
  type = 'success',
  primaryColor,
  secondaryColor,
  timer = Config.modalTimer,
  style,
  ...props
}: ToastProps) {
  const { theme, scale } = useSdkTheme();
  const { primary, secondary } = getToastConfig(theme, type);
  return (
    <PackageToast
      primaryColor={primaryColor ?? primary}
      secondaryColor={secondaryColor ?? secondary}
      timer={timer}
      style={[{ gap: scale(8), paddingVertical: scale(12), borderRadius: scale(12) }, style]}
      {...props}
    />
  );
}
