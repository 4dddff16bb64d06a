/*
 * Wraps the package's toast so that callers choose a type or theme colour names, which are
 * resolved here against the current theme.
 */
import { Toast as PackageToast, type ToastProps as PackageToastProps } from '#/components/packages/Toast';
import { type ColorName, colorOf, useSdkTheme } from '#/components/packages/theme';
import type { ToastType } from '../../settings/constants';

interface ToastProps extends PackageToastProps {
  type?: ToastType;
  primaryColor?: ColorName;
  secondaryColor?: ColorName;
}

/**
 * Each colour can be replaced on its own. A destructive toast with only secondaryColor set keeps
 * PRIMARY.100 as its ground. A type without an entry here gets the destructive pair.
 */
const COLORS: Record<ToastType, [ground: ColorName, sign: ColorName]> = {
  success: ['SUCCESS.50', 'SUCCESS.500'],
  info: ['PRIMARY.300', 'SHADES.DEFAULT'],
  warning: ['WARNING.50', 'WARNING.500'],
  destructive: ['PRIMARY.100', 'PRIMARY.500'],
};

/** A coloured line with a message. */
export function Toast({ type = 'success', primaryColor, secondaryColor, ...props }: ToastProps) {
  const { theme } = useSdkTheme();
  const [background, foreground] = COLORS[type] ?? COLORS.destructive;
  return (
    <PackageToast
      primaryColor={colorOf(theme, primaryColor || background)}
      secondaryColor={colorOf(theme, secondaryColor || foreground)}
      {...props}
    />
  );
}
