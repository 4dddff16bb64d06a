import { cardState, outdatedLinks } from './cardState';

const account = (status: string, ...fundStatuses: string[]) => ({
  fipId: 'CDSL',
  linkRefNo: 'own',
  status,
  updated: true,
  associatedFiAccounts: fundStatuses.map((one, index) => ({
    linkRefNo: `E${index}`,
    status: one,
    updated: index > 0,
  })),
});

test.each([
  ['ACTIVE', [], 'ACTIVE'],
  ['REVOKED', [], 'ACTIVE'],
  ['EXPIRED', [], 'EXPIRED'],
  ['ACTIVE', ['EXPIRED', 'PENDING'], 'PENDING'],
  ['ACTIVE', ['PENDING', 'EXPIRED'], 'EXPIRED'],
  ['EXPIRED', ['PENDING', 'ACTIVE'], 'EXPIRED'],
  ['PENDING', ['ACTIVE'], 'PENDING'],
])('%s with %j: %s', (accountStatus, fundStatuses, status) => {
  expect(cardState(account(accountStatus, ...fundStatuses)).status).toBe(status);
});

test('a refresh requests only what is out of date', () => {
  expect(outdatedLinks(account('ACTIVE', 'ACTIVE', 'ACTIVE'))).toEqual(['E0']);
  const late = { fipId: 'CDSL', updated: false };
  const funds = [{ linkRefNo: 'E0', updated: true }];
  expect(outdatedLinks({ ...late, linkRefNo: 'own', associatedFiAccounts: funds })).toEqual(['own']);
  for (const linkRefNo of [undefined, ''])
    expect(outdatedLinks({ ...late, linkRefNo, associatedFiAccounts: funds })).toEqual(['E0']);
});
