import type { LinkedAccount } from '../accounts/types';
import { store } from '../store/store';
import { tellNoAccess } from './tellNoAccess';

test.each([
  ['no accounts', [], 'navigateForPendingMessage'],
  ['one that is still being added', ['FAILED', 'PENDING'], 'navigateForPendingMessage'],
  ['only some that can’t be read', ['FAILED'], 'fetchDataMessageFailed'],
] as const)('a class with %s', (_, statuses, message) => {
  const accountDetail = statuses.map(status => ({ status }) as LinkedAccount);
  tellNoAccess([{ type: 'EQUITIES', count: statuses.length, totalBalance: 0, accountDetail }]);
  const { toastConfig, translations } = store.getState().app;
  expect(toastConfig.message).toBe(translations[message]);
});
