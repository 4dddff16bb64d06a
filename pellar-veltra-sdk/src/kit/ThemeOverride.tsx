import type { ReactNode } from 'react';
import { SdkThemeContext, type Theme, useSdkTheme } from '#/components/packages/theme';

/** Renders its children in a theme of their own. */
export const ThemeOverride = ({ theme, children }: { theme: Theme; children: ReactNode }) => (
  <SdkThemeContext value={{ ...useSdkTheme(), theme }}>{children}</SdkThemeContext>
);
