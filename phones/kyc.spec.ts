/*
 * Places an order that is held up by an outdated KYC, renews it in a web page and expects the same
 * order to go through once.
 */
import { expect, test } from './phone';

test('renews the KYC during an order, which then continues', async ({ phone, bank }) => {
  await bank.putIntoCart('KYC-OLD', [{ fund: 'Harbour Liquid', amount: 10_000 }]);
  await phone.signIn('KYC-OLD');
  await phone.open('diy_journey', { screen: 'investment_cart_list' });
  await phone.placeOrder();
  await phone.press('Update');
  // Declining first shows that the customer can come back to the renewal without losing the order.
  await phone.follow('I can’t do this now');
  await phone.press('Retry MF KYC');
  await phone.follow('Submit');
  await phone.enterCode();
  await phone.at('otp_confirmation');
  expect(await bank.calls('confirmCart')).toHaveLength(1);
});
