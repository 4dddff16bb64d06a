import { customerApi } from '#/core/http/customerApi';
import { fault, signIn } from '#/testing/phone';
import { checkKycStatus, verifyKycStatus } from './api';

test.each([
  ['as it is', '<p>Returns &lt; 5%</p>'],
  ['encoded, like the bank’s texts', '&lt;p&gt;Returns &amp;lt; 5%&lt;/p&gt;'],
])('reads the HTML of the form when it is sent %s', async (_, data) => {
  await signIn('KYC');
  fault('verifyPan', 200, { body: { data } });
  expect(await verifyKycStatus()).toBe('<p>Returns &lt; 5%</p>');
});

test('waits for the KYC registry for longer than the two minutes that customers are told', async () => {
  await signIn('KYC');
  const get = jest.spyOn(customerApi, 'get');
  await checkKycStatus();
  expect(get.mock.lastCall?.[1]?.timeout).toBeGreaterThan(120_000);
});
