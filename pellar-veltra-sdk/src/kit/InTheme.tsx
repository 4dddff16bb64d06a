import type { ReactNode } from 'react';
import { LookContext, type Theme, useLook } from '#/components/packages/theme';

/** Draws its content in a theme of its own. */
export const InTheme = ({ theme, children }: { theme: Theme; children: ReactNode }) => (
  <LookContext value={{ ...useLook(), theme }}>{children}</LookContext>
);
