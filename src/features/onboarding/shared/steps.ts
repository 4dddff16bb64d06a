import type { TextKey } from '#/core/i18n/i18n';

interface Step {
  count: number;
  label: TextKey;
  isActive: boolean;
  isCompleted: boolean;
}

/** The three steps in the sign-up's header, with their shares of the progress in per cent. */
const STEPS: [label: TextKey, from: number, to: number][] = [
  ['common.identify_appheader', 0, 30],
  ['common.authenticate_appheader', 30, 60],
  ['common.verify_appheader', 60, 100],
];

export const stepsAt = (percent: number): Step[] =>
  STEPS.map(([label, from, to], index) => ({
    count: index + 1,
    label,
    isActive: percent <= to && (percent > from || index === 0),
    isCompleted: percent > to || percent === 100,
  }));
