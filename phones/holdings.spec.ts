/*
 * Changes what customers already own: parts of a fund holding, running SIPs and a deposit. The
 * tests walk through the screens and then ask the bank which calls arrived, since a screen can
 * look right after a lost or doubled request. Two short tests check that swipes and presses are
 * told apart, and the last one checks when a swipe back is allowed.
 */
import { expect, test } from './phone';

const planOf = (fund: string) => `${fund} Fund - Regular Plan - Growth`;

test('transfers, withdraws and switches parts of a holding, one after the other', async ({ phone, bank }) => {
  // Needs a screen with “Mutual Fund” on it. That is why `confirm` ends with Go Back: the next
  // form can then be opened without a new sign-in.
  const openForm = async (kind: RegExp) => {
    await phone.press('Mutual Fund');
    await phone.press(planOf('Northstar Flexi Cap'));
    await phone.press(kind);
    await phone.press(/Study Abroad/);
    await phone.press('Continue');
  };
  const chooseTarget = async (fund: string) => {
    await phone.press('Select To Scheme');
    await phone.press(planOf(fund));
    await phone.press('Select');
  };
  const confirm = async () => {
    await phone.press('Continue');
    await phone.tick(/Terms/);
    // Both taps hit the same control about 80 ms apart, as an impatient customer would. The three
    // `confirmCart` calls expected at the end show that no order is sent twice.
    await phone.press('Confirm', { times: 2 });
    await phone.fill('OTP', '000000');
    await phone.see('Please enter valid OTP');
    // `fill` replaces what the field contains, so the right code needs no clearing of the wrong
    // one.
    await phone.fill('OTP', '123456');
    await phone.press('Track Order Status');
    await phone.press('Go Back');
  };
  await phone.signIn('SELLER');
  await openForm(/^STP/);
  await chooseTarget('Northstar Bluechip');
  await phone.choose(/^STP Date/, '15', 'Done');
  await phone.fill('Enter Amount', '2000');
  await confirm();
  await openForm(/^SWP/);
  await phone.fill('Enter Amount', '1500');
  await confirm();
  await openForm(/^Switch/);
  await chooseTarget('Northstar Mid Cap');
  await phone.press('Units');
  await phone.fill('Enter Units', '70.5');
  await confirm();
  // The three orders concern the same holding and goal. `toMatchObject` ignores further fields,
  // but the list must have exactly these orders in this sequence.
  const shared = { instrumentId: 1011, serviceProviderAccountId: 120304, goalId: 120002 };
  expect(await bank.ordered()).toMatchObject([
    { ...shared, secondaryInstrumentId: 1001, totalAmount: 2000, frequencyDay: 15 },
    { ...shared, totalAmount: 1500, transactionCount: 6 },
    { ...shared, quantity: 70.5 },
  ]);
  expect(await bank.calls('confirmCart')).toHaveLength(3);
});

test('a swipe over a holding only turns the page', async ({ phone }) => {
  await phone.signIn('FULL');
  await phone.press('Mutual Fund');
  await phone.swipe(planOf('Northstar Bluechip'));
  // If the card had taken the swipe for a press, the holding would have opened and this list would
  // be gone.
  await phone.see('Mutual Fund Holdings');
});

test('a press in a sheet above such a page counts, even if the finger slips', async ({ phone }) => {
  await phone.signIn('FULL');
  await phone.open('fd_journey');
  await phone.press(/^Maturity Instructions/);
  // The finger goes down at 5 and moves to 17 before it lifts, which must still count as a press.
  await phone.press('Renew Principal', { slip: 12 });
  await phone.press('Confirm');
  await phone.see('Renew Principal');
});

test('pauses a SIP, stops another one, and breaks a deposit', async ({ phone, bank }) => {
  const change = async (fund: string, button: RegExp, choice: string, confirm: string) => {
    // The pattern also finds a control whose name has more text around the plan's name, and
    // `isFirst` settles which one to take if several match.
    await phone.press(new RegExp(planOf(fund)), { isFirst: true });
    await phone.press(button);
    await phone.press(choice);
    await phone.press(confirm, { times: 2 });
    // The next change starts from this list, so the helper ends only once it is back.
    await phone.at('my_sip_list');
  };
  await phone.signIn('FULL');
  await phone.open('sip_calendar');
  await change('Northstar Bluechip', /^Pause/, '1 Month', 'Pause SIP');
  await phone.see('Your SIP is paused for a month.');
  await change('Aravalli Flexi Cap', /^Stop/, 'My income has changed', 'Stop SIP');
  await phone.see('Your SIP is stopped.');
  expect(await bank.calls('updateSystematicMethodStatus')).toHaveLength(2);

  await phone.open('deposit');
  await phone.press(/^REGULAR FD ₹1,50,000/);
  await phone.press('Break Deposit');
  await phone.tick(/Terms/);
  await phone.press('Confirm');
  await phone.enterCode();
  await phone.see('FD Broken Successfully');
  await phone.press('Go To Deposits');
  await phone.see('₹3,10,000.00');
  expect(await bank.calls('liquidate')).toHaveLength(1);
});

test('a swipe back leaves the review of a sale, but not while the order is sent', async ({
  phone,
  bank,
  os,
}) => {
  test.skip(os === 'android', 'Only iPhones have this gesture.');
  const review = async () => {
    await phone.press('Continue');
    await phone.tick(/Terms/);
  };
  await phone.signIn('SELLER');
  await phone.press('Mutual Fund');
  await phone.press(planOf('Northstar Flexi Cap'));
  await phone.press('Sell');
  await phone.press(/Study Abroad/);
  await phone.press('Continue');
  await phone.fill('Enter Amount', '1000');
  await review();
  // The first review is left without an order, so the single `confirmCart` at the end belongs to
  // the second one.
  expect(await phone.swipeBack()).toBe(true);
  await phone.at('sell');
  await review();
  // `press` returns about 280 ms after the finger goes down. With an answer that takes 2000 ms,
  // the swipe below falls while the request is still under way.
  phone.simulated.network.delays.set('addToCart', 2000);
  await phone.press('Confirm');
  expect(await phone.swipeBack()).toBe(false);
  await phone.fill('OTP', '123456');
  await phone.at('otp_confirmation');
  expect(await bank.calls('confirmCart')).toHaveLength(1);
});
