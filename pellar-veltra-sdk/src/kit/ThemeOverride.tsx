import type { ReactNode } from 'react';
import { SdkThemeContext, type Theme, useSdkTheme } from '#/components/packages/theme';

/** Draws its content in a theme of its own. */
export const ThemeOverride = ({ theme, children }: { theme: Theme; children: ReactNode }) => (
  <SdkThemeContext value={{ ...useSdkTheme(), theme }}>{children}</SdkThemeContext>
);
