import { waitFor } from '@testing-library/react-native';
import { httpCallbacks } from '#/core/http/callbacks';
import { fault, open, press, signIn } from '#/testing/phone';
import { verifyKycStatus } from './api';

test.each([
  ['as it is', '<p>Returns &lt; 5%</p>'],
  ['encoded, like the bank’s texts', '&lt;p&gt;Returns &amp;lt; 5%&lt;/p&gt;'],
])('reads the HTML of the form when it is sent %s', async (_, data) => {
  await signIn('KYC');
  fault('verifyPan', 200, { body: { data } });
  expect(await verifyKycStatus()).toBe('<p>Returns &lt; 5%</p>');
});

test.each([
  [
    'the sign-up, which announces two minutes, waits for three',
    180_000,
    () => open('auth', { screen: 'etb_redirection', params: { stepperCount: 2 } }),
  ],
  [
    'an order from a holding waits for one',
    60_000,
    async () => {
      await open('holding_details', { instrumentId: 1001 });
      await press('Buy');
    },
  ],
])('if the KYC registry is slow, %s', async (_, timeout, check) => {
  await signIn('KYC');
  const log = jest.spyOn(httpCallbacks, 'logReply');
  await check();
  const requests = () => log.mock.calls.map(([{ config }]) => config);
  const request = () => requests().findLast(({ url }) => url?.includes('checkEkycStatus'));
  await waitFor(() => expect(request()?.timeout).toBe(timeout));
});
