/*
 * Takes one customer through an import of investments with an OTP, and another through an
 * invitation that a relative accepts on a second phone. Both phones use the same bank, which is
 * how the request gets across.
 */
import { test } from './phone';

test('imports the holdings of a customer who has none yet', async ({ phone }) => {
  await phone.signIn('EMPTY');
  await phone.press(/^Dashboard/);
  await phone.press('cas_banner');
  await phone.press(/consent/);
  await phone.fill('OTP', '123456');
  await phone.press('Verify');
  await phone.see('Importing your investments');
  await phone.see(/Syncing Investments/);
  // A `see` gives up after 20 seconds of the phone's time, so the sync gets a minute of its own
  // before the result is expected.
  await phone.wait(60_000);
  await phone.see(/Investments Synced/);
  await phone.press('cas_banner');
  await phone.at('mutual_fund_holdings');
  await phone.see(/ELSS Tax Saver/);
});

test('invites a member to the family, who accepts on their own phone', async ({ phone }) => {
  await phone.signIn('FULL');
  await phone.press('dashboard_flow_family_wealth_card');
  await phone.press(/Add a Member/);
  await phone.fill('Customer ID', '70100102');
  await phone.press('Send Request');
  await phone.see(/XXXXX0102/);
  await phone.press('Okay');

  // This phone has its own storage, so the second sign-in leaves the first customer's session
  // alone. The first phone also closes it and reports its problems.
  const other = phone.another();
  await other.signIn('EMPTY');
  await other.press(/^More/);
  await other.press(/^My Family/);
  await other.press(/Requests waiting for approval/);
  await other.see('Ananya Raghunathan');
  await other.press('Accept');
  await other.see('Exit Family');
});
