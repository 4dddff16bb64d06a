import { FUND_STATUS_TYPE } from '#/core/constants';
import { planView } from './planView';

const [FIRST, LAST, NEXT, END] = ['05 Sep 2026', '05 Dec 2026', '05 Jan 2027', '05 Aug 2028'];
const plan = {
  status: FUND_STATUS_TYPE.ACTIVE,
  currentInstallmentNo: 4,
  firstExecutionDate: '2026-09-05',
  previousExecutionDate: '2026-12-05',
  nextExecutionDate: '2027-01-05',
  endDate: '2028-08-05',
};

test.each([
  ['a running plan', {}, [FIRST, LAST, NEXT, END]],
  ['a plan before its first instalment', { currentInstallmentNo: 0 }, [FIRST, '-', NEXT, END]],
  ['a stopped plan', { status: FUND_STATUS_TYPE.STOPPED }, [FIRST, LAST, '-', END]],
])('the dates of %s', (_, change, dates) => {
  const { first, last, next, end } = planView({ ...plan, ...change });
  expect([first, last.date, next.date, end]).toEqual(dates);
});
