// Names of the theme that nothing in this repository uses. They stay because others know their names.
import { defaultTheme } from '../theme/theme';

export const lightTheme = defaultTheme;

export type AppTheme = typeof defaultTheme;

export const useAppTheme = (): AppTheme => defaultTheme;
