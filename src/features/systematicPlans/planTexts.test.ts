import { appI18n } from '#/core/i18n/i18n';
import { dayLabel } from './planTexts';

const funds = (...statuses: number[]) =>
  statuses.map(labelStatusType => ({ fundName: 'Equity Fund', amount: 1000, sipType: 1, labelStatusType }));

test.each([
  [[], '5'],
  [[0], '5, SIP'],
  [[1, 1], '5, SIP, Paid'],
  [[0, 3, 5], '5, SIP, Failed, Paused'],
  [[6], '5, SIP, SIP Booked'],
])('a day with plans in the states %p is read out as "%s"', (statuses, label) => {
  expect(dayLabel(5, funds(...statuses), 'sip', appI18n.t)).toBe(label);
});
