import { convertToRequiredDateTimeString, isValidDate, separatePendingAccounts } from './holdings';

test('securities that are being transferred into an account are listed separately', () => {
  const [free, pledged, pending] = ['Free Balance', undefined, 'PENDING Demat'].map(accountType => ({
    accountType,
  }));
  const account = { dematAcctNum: '1', holdinglist: [free, pending, pledged] };
  expect(separatePendingAccounts(account)).toEqual({
    mainResponse: { dematAcctNum: '1', holdinglist: [free, pledged] },
    pendingAccounts: [pending],
  });
  expect(separatePendingAccounts({ dematAcctNum: '2' }).pendingAccounts).toEqual([]);
  expect(convertToRequiredDateTimeString('2026-03-05 14:07')).toBe(' 5th Mar, 2:07 PM');
});

test.each([
  ['2026-03-05', true],
  ['2026-02-30', false],
  [undefined, false],
])('%s is a date: %s', (text, isDate) => expect(isValidDate(text)).toBe(isDate));
