/*
 * Places orders of different kinds, from the choice of a product to its confirmation: SIPs and
 * lump sums, sales, deposits, a goal's basket and a model portfolio. Most of the checks at the end
 * compare what the bank received with what was entered, and count the confirmations. The last test
 * closes the app in the middle of an order.
 */
import { expect, test } from './phone';

const planOf = (fund: string) => `${fund} Fund - Regular Plan - Growth`;

test('buys a SIP with its day and folio, and a lump sum, with one code', async ({ phone, bank }) => {
  await phone.signIn('FULL');
  await phone.press('Discover');
  await phone.press('Top Rated Funds');
  await phone.press(planOf('Northstar Bluechip'));
  await phone.press('Invest');
  await phone.fill('SIP Amount', '2500');
  await phone.see('Rupees Two Thousand Five Hundred Only');
  await phone.choose(/^SIP Start Date/, '15', 'Done');
  // The folio is found by its form, digits on both sides of a slash, so the test doesn't depend on
  // how it is numbered. The account expected in the order below shows that the choice was sent.
  await phone.choose(/Folio/, /^\d+\/\d+$/, 'Apply');
  await phone.press('Add to cart');

  await phone.press(/Add More Schemes/);
  await phone.press(planOf('Coromandel Large Cap'));
  await phone.press('Invest');
  await phone.press('Lump sum');
  await phone.fill(/Lump ?sum Amount/i, '7000');
  await phone.press('Add to cart');
  await phone.placeOrder();
  await phone.press('Skip');
  await phone.enterCode();
  await phone.see('Order Placed');
  expect(await bank.ordered()).toMatchObject([
    { instrumentId: 1001, totalAmount: 2500, frequencyDay: 15, serviceProviderAccountId: 101301 },
    { instrumentId: 1017, totalAmount: 7000, frequency: 0 },
  ]);
  // Both items share one cart, so one code and one confirmation cover them.
  expect(await bank.calls('confirmCart')).toHaveLength(1);
});

test('sells a part of a holding, and all of another', async ({ phone, bank }) => {
  // Ends on the sale form, past the choice of a goal, because a holding can be split between goals
  // and each part is sold separately.
  const openSale = async (fund: string, goal: RegExp) => {
    await phone.press('Mutual Fund');
    await phone.press(planOf(fund));
    await phone.press('Sell');
    await phone.press(goal);
    await phone.press('Continue');
    await phone.at('sell');
  };
  const confirm = async () => {
    await phone.press('Continue');
    await phone.tick(/Terms/);
    await phone.press('Confirm');
    // Unlike `enterCode`, this presses no Verify: the sale goes on by itself once the code is
    // complete.
    await phone.fill('OTP', '123456');
    await phone.at('otp_confirmation');
  };
  await phone.signIn('SELLER');
  await openSale('Northstar Flexi Cap', /Study Abroad/);
  await phone.fill('Enter Amount', '1000');
  await confirm();
  await phone.press('Track Order Status');
  await phone.press('Go Back');
  await openSale('Harbour Gold Savings', /Unmapped/);
  await phone.press('Units');
  // No number is typed here. The order below must carry the full balance, 512.68 units, together
  // with the mark that everything is sold.
  await phone.press('Full Units');
  await confirm();
  expect(await bank.ordered()).toMatchObject([
    { instrumentId: 1011, serviceProviderAccountId: 120304, totalAmount: 1000 },
    { instrumentId: 1010, serviceProviderAccountId: 120306, isAllUnits: true, quantity: 512.68 },
  ]);
  expect(await bank.calls('confirmCart')).toHaveLength(2);
});

test('books a fixed deposit with a nominee, and a recurring one without', async ({ phone, bank }) => {
  // The part that both deposits share. It waits for the review first, since the ways there differ:
  // with a nominee, one has to be chosen and confirmed.
  const book = async () => {
    await phone.at('review_order');
    await phone.tick(/Terms|agree/i);
    await phone.press('Confirm');
    await phone.see(/successfully booked/);
  };
  await phone.signIn('FULL');
  await phone.press('Discover');
  await phone.press('Create Fixed Deposits');
  await phone.fill('Investment Amount', '12300');
  await phone.press('18M @7.25%');
  await phone.choose(/^Maturity Instructions/, 'Renew Principal', 'Confirm');
  await phone.press('Continue');
  await phone.press('Yes');
  await phone.press('Karthik Raghunathan');
  await phone.press('Confirm');
  await book();

  await phone.press('Book Another Deposits');
  await phone.press(/RD/);
  await phone.fill('Monthly Instalment', '1500');
  await phone.choose(/^Maturity Instructions/, 'Credit to Account', 'Confirm');
  await phone.press('Continue');
  await phone.press('No');
  await book();
  // The order of the list matters: the fixed deposit was booked first. Deposits are confirmed by a
  // call of their own, so `confirmCart` isn't counted here.
  expect(await bank.ordered()).toMatchObject([{ totalAmount: 12300 }, { totalAmount: 1500 }]);
  expect(await bank.calls('confirmCartForDeposits')).toHaveLength(2);
});

test('plans a goal, changes its basket and orders it', async ({ phone, bank }) => {
  await phone.signIn('FULL');
  await phone.press('Discover');
  await phone.press('View more / create your own');
  await phone.press('Dream Car');
  await phone.press('Sedan');
  await phone.tick(/Consider inflation/);
  await phone.press('Create Nestora');
  await phone.press(/With Plenvia analysts/);
  await phone.tick(/calculators/);
  await phone.press('Continue');
  await phone.see('4 SIPs to Start');
  await phone.press(/Edit Details/);
  await phone.fill('SIP Amount', '12300');
  await phone.press('Save');
  await phone.see('₹12,300');
  // The space in the pattern rules out a button named just “Delete”, which is the one that
  // confirms the removal in the next step. The basket then goes from 4 SIPs to 3.
  await phone.press(/^Delete /);
  await phone.press('Delete');
  await phone.see('3 SIPs to Start');
  await phone.placeOrder();
  await phone.press('Skip');
  await phone.enterCode();
  await phone.at('otp_confirmation');
  expect(await bank.calls('createNewGoalForAccount')).toHaveLength(1);
  expect(await bank.calls('confirmCart')).toHaveLength(1);
});

test('buys a new fund and a model portfolio, each after a change of its amount', async ({ phone, bank }) => {
  const change = async (field: string, amount: string) => {
    // The double tap must not get in the way of the form it opens. With several items in the cart,
    // the first one is changed.
    await phone.press('Edit Details', { isFirst: true, times: 2 });
    await phone.fill(field, amount);
    await phone.press('Save');
  };
  await phone.signIn('REBALANCE');
  await phone.press('Discover');
  await phone.press('Explore');
  await phone.press('Buy', { isFirst: true });
  await phone.press('Add to cart');
  await change('Lump sum Amount', '6000');
  await phone.see('1 Lump sum (₹6,000)');
  await phone.placeOrder();
  await phone.enterCode();
  await phone.press('Make another investment');

  await phone.press('Model Portfolio');
  await phone.fill('Monthly SIP', '10000');
  await phone.press('Continue');
  await change('SIP Amount', '3300');
  // The total has to follow the change: the first SIP is now ₹3,300 and the other three add up to
  // ₹7,000.
  await phone.see('4 SIPs (₹10,300)');
  await phone.placeOrder();
  await phone.enterCode();
  await phone.see('Order Placed');
  expect(await bank.calls('confirmCart')).toHaveLength(2);
});

test('hears at the next start that an order may have been placed, if the phone has closed the app', async ({
  phone,
  bank,
}) => {
  await bank.putIntoCart('FULL', [{ fund: 'Harbour Liquid', amount: 10_000 }]);
  await phone.signIn('FULL');
  await phone.open('diy_journey', { screen: 'investment_cart_list' });
  await phone.placeOrder();
  await phone.press('Skip');
  // The answer takes 5 seconds, far longer than the steps up to the restart, so the app is closed
  // after the order was sent but before it hears the result.
  phone.simulated.network.delays.set('confirmCart', 5000);
  await phone.enterCode();
  await phone.restart();
  await phone.typeMpin();
  // The new start knows of the order only from what the app had stored, as nothing else survives a
  // restart.
  await phone.see('Taking longer than usual');
  // The customer is told about the open order, but it must not be sent again.
  expect(await bank.calls('confirmCart')).toHaveLength(1);
});
