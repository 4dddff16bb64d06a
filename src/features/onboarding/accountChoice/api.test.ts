import { callsTo, fault, signIn } from '#/testing/phone';
import { updateBankAccount } from './api';

test('investments are paid from the account that the customer has chosen', async () => {
  await signIn('STAGE-8');
  fault('updateBankAccountDetailsById', 200, { body: { success: true } });
  const chosen = { id: 2, accountNumber: '50100000000002' };
  await updateBankAccount(5001, { ...chosen, bankRecord: { ...chosen, isDefault: false } });
  const body = { ...chosen, isDefault: true };
  expect(callsTo('updateBankAccountDetailsById/2')).toMatchObject([{ body }]);
});
