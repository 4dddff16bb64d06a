/*
 * Adds a nominee while an account is being opened, selects her and checks that she reaches the
 * review and was created once at the bank.
 */
import { expect, test } from './phone';

test('adds a nominee to the account that is being opened', async ({ phone, bank }) => {
  await phone.signIn('STAGE-26');
  await phone.press(/^Get Investment Ready/);
  await phone.press('Add New Nominee');
  await phone.fill(/^Nominee/, 'Asha Rao');
  await phone.choose(/^Relationship with You/, 'Spouse');
  await phone.press(/^Date of Birth/);
  // Sends 40 decrements, one at a time, and looks the wheel up again before each, because it may
  // be redrawn after a step.
  await phone.turn('Years', -40);
  await phone.press('Done');
  await phone.fill(/Email/, 'asha@example.com');
  await phone.fill('Mobile Number', '9876543210');
  await phone.fill('PAN', 'ABCPR1234K');
  await phone.tick(/^Same as your/);
  // The second tap must not create a second nominee, which the count at the end checks.
  await phone.press('Add Nominee', { times: 2 });
  await phone.tick(/^Asha Rao/);
  await phone.press('Continue');
  await phone.enterCode();
  await phone.at('details_review');
  await phone.see('Asha Rao');
  expect(await bank.calls('createNominee')).toHaveLength(1);
});
