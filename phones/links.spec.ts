/*
 * Opens the app from links and notifications in its different states: closed, in use and locked.
 * While the MPIN is still due, the target has to be kept until it is typed. The second test makes
 * sure that a link already followed isn't followed again.
 */
import { expect, test } from './phone';

const DEPOSITS = 'https://plenvia.veltrabank.example/deposits/1';
const PASSBOOK = { screen: 'diverudiraz' };

test('opens links and notifications at once, or after the MPIN', async ({ phone }) => {
  // `signIn` would wait for the text “Discover”, but the link leads to another screen, so the
  // start and the MPIN are separate steps.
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

  // A restart keeps the earlier settings, so the link has to be cleared explicitly, or the phone
  // would start with both it and the notification.
  await phone.restart({ link: undefined, tappedNotification: PASSBOOK });
  await phone.typeMpin();
  await phone.at('diverudiraz');
});

test('doesn’t open an old link again after an error page', async ({ phone, bank }) => {
  await phone.start('FULL', { link: DEPOSITS });
  await phone.typeMpin();
  await phone.at('fd_dashboard');
  await bank.document('maintenance', {
    isUnderMaintenance: true,
    underMaintenancePeriod: { startTime: { seconds: 0 }, endTime: { seconds: 4e9 } },
  });
  await bank.fault('fetchDashboardTmv', 503);
  await phone.open('landing', { screen: 'dashboard' });
  await phone.press('Try Again');
  // The simulated phone only records the wish to restart, so the test restarts it itself below.
  expect(phone.simulated.opened).toEqual(['restart']);
  // The phone repeats the link.
  await phone.restart();
  await phone.typeMpin();
  await phone.at('dashboard');
});
