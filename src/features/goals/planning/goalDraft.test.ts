import { advanceClock, now } from '#/core/clock';
import { draftOf, fulfilDate, pickedTenure, requestOf, tenureOf, timeUntil } from './goalDraft';

const startAt = (time: string) => advanceClock(Date.parse(time) - now());
const day = (date?: string) => date && new Date(Date.parse(date) + 330 * 60_000).toISOString().slice(0, 10);

test.each([
  ['2027-03-10', tenureOf(24), '2029-03-10', '2029-03-10'],
  // The goal's end keeps the day of the month, while its date of fulfilment includes the days.
  ['2027-03-10', pickedTenure(2, 3, 14), '2029-06-24', '2029-06-10'],
  ['2027-03-31', pickedTenure(2, 3, 14), '2029-07-14', '2029-07-14'],
  ['2028-01-31', tenureOf(13), '2029-02-28', '2029-02-28'],
  ['2028-02-05', tenureOf(18), '2029-08-05', '2029-08-05'],
])('from %s for %j', (today, tenure, fulfilled, end) => {
  startAt(`${today}T09:00:00+05:30`);
  const request = requestOf({ name: 'Car', tenure }, 1);
  expect(day(fulfilDate(tenure).toISOString())).toBe(fulfilled);
  expect([day(request.startDate), day(request.endDate)]).toEqual([today, end]);
});

test.each([
  ['2027-03-10', '2027-04-10', [0, 1, 0]],
  ['2027-03-10', '2029-06-24', [2, 3, 14]],
  ['2027-03-31', '2057-03-31', [30, 0, 0]],
])('from %s until %s it takes %j', (today, date, time) => {
  startAt(`${today}T09:00:00+05:30`);
  expect(timeUntil(new Date(`${date}T00:00:00`))).toEqual(time);
  expect(day(fulfilDate(pickedTenure(...timeUntil(new Date(`${date}T00:00:00`)))).toISOString())).toBe(date);
});

test('a new goal is named after its category; eighteen months are a year and a half', () => {
  const sedan = { id: 22, goalType: 2, sequence: 2, category: 'Sedan', isDefault: false, tenureInMonth: 18 };
  const draft = draftOf({ ...sedan, goalTypeLabel: 'Dream Car', targetAmount: 5 }, 'Create your own');
  expect(draft).toMatchObject({ name: 'Sedan', amount: 5, tenure: { total: 18, years: 1.5, months: 0 } });
});

test.each([
  [true, 'Create your own'],
  [false, 'Wedding'],
])('a customised goal (main category: %s) is called "%s" at first', (isDefault, name) => {
  const own = { id: 1, goalType: 10, sequence: 1, goalTypeLabel: 'Others', category: 'Wedding', isDefault };
  expect(draftOf(own, 'Create your own').name).toBe(name);
});
