import { fault, signIn } from '#/testing/phone';
import { verifyKycStatus } from './api';

test.each([
  ['as it is', '<p>Returns &lt; 5%</p>'],
  ['encoded, like the bank’s texts', '&lt;p&gt;Returns &amp;lt; 5%&lt;/p&gt;'],
])('reads the HTML of the form when it is sent %s', async (_, data) => {
  await signIn('KYC');
  fault('verifyPan', 200, { body: { data } });
  expect(await verifyKycStatus()).toBe('<p>Returns &lt; 5%</p>');
});
