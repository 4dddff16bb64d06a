import { redactSecrets } from './redactSecrets';

test('removes secrets at any depth', () => {
  const reply = JSON.stringify({ status: 200, body: [{ refreshToken: 'r', panNo: 'p', name: 'n' }] });
  expect(
    redactSecrets({
      otp: '123456',
      ssoUserProfile: { channel: 'WEALTH', tokenData: '{"token":"t"}' },
      message: reply,
      header: { sid: 's', mid: 'm' },
      error: new Error(reply),
      text: '[cut of',
    }),
  ).toEqual({
    ssoUserProfile: { channel: 'WEALTH' },
    message: '{"status":200,"body":[{"name":"n"}]}',
    header: { mid: 'm' },
    error: { name: 'Error', message: '{"status":200,"body":[{"name":"n"}]}' },
    text: '…',
  });
});
