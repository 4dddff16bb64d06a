import { test } from './phone';

const DEPOSITS = 'https://plenvia.veltrabank.example/deposits/1';
const PASSBOOK = { screen: 'diverudiraz' };

test('opens links and notifications at once, or after the MPIN', async ({ phone }) => {
  await phone.start('FULL', { link: DEPOSITS });
  await phone.typeMpin();
  await phone.at('fd_dashboard');
  await phone.tapNotification(PASSBOOK);
  await phone.at('diverudiraz');
  await phone.openLink('plenvia://set_goals');
  await phone.at('goal_plan');

  await phone.lock();
  await phone.tapNotification(PASSBOOK);
  await phone.at('signInMpin');
  await phone.typeMpin();
  await phone.at('diverudiraz');
  await phone.lock();
  await phone.openLink(DEPOSITS);
  await phone.at('signInMpin');
  await phone.typeMpin();
  await phone.at('fd_dashboard');

  await phone.restart({ link: undefined, tappedNotification: PASSBOOK });
  await phone.typeMpin();
  await phone.at('diverudiraz');
});
