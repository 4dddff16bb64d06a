import { goalBgColor } from '#/components/global/theme/goalColors';

// A goal's colours depend on its name. Goals that customers named themselves all have the same colours.

export const getGoalBgColor = (name = '') => (goalBgColor[name] ?? goalBgColor.Default).bg;

export const getGoalTintColor = (name = '') => (goalBgColor[name] ?? goalBgColor.Default).tint;
