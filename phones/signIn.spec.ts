import { test } from './phone';

test('signs in, and again after the lock', async ({ phone }) => {
  await phone.signIn('FULL');
  await phone.lock();
  await phone.typeMpin();
  await phone.at('dashboard');
});
