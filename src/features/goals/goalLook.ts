import { goalBgColor } from '#/components/global/goalColors';

// Goals are coloured by their names. One that the customer named has the colours of all such goals.

export const getGoalBgColor = (name = '') => (goalBgColor[name] ?? goalBgColor.Default).bg;

export const getGoalTintColor = (name = '') => (goalBgColor[name] ?? goalBgColor.Default).tint;
