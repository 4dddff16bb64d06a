import dayjs from 'dayjs';
import { Hono } from 'hono';
import { bodyOf, requireOwner } from '../bank.ts';
import { done } from '../briefReplies.ts';
import { type DepositOffer, depositOffers } from '../data/depositOffers.ts';
import { cartOf, changeCart } from '../records/cart.ts';
import { maturityAmountOf, openDeposit } from '../records/deposits.ts';
import { isWithin, twoDecimals } from '../records/figures.ts';
import { portfolioOf } from '../records/portfolio.ts';
import { refuse } from '../refusal.ts';

/** The interest rate of a deposit. Refuses amounts and tenures that the bank doesn't offer. */
function rateOf({ amounts, months: tenures, rates }: DepositOffer, amount: number, months: number) {
  if (!isWithin(amount, ...amounts) || !isWithin(months, ...tenures))
    refuse(400, 'We don’t offer this deposit.');
  return rates.findLast(([from]) => from <= months)![1];
}

/** The quote for a deposit. */
export const depositQuotes = new Hono().get('/:accountId/fetchTdRdSimulationData', c => {
  requireOwner(c, 'accountId');
  const numberParam = (name: string) => Number(c.req.query(name) ?? 0);
  const offer = depositOffers.find(({ code }) => code === c.req.query('instrumentBosCode'));
  if (!offer) refuse(400, 'No rows found while deriving product code from ib_cust_td_xref');

  const amount = numberParam('principalAmount');
  // For a recurring deposit, the years come separately. For others, the months are the whole tenure.
  const years = offer.code === 'RD_C' ? numberParam('tenureInYears') : 0;
  const months = years * 12 + numberParam('tenureInMonths');
  const maturity = dayjs().add(months, 'month').add(numberParam('tenureInDays'), 'day');
  if (!maturity.isAfter(dayjs(), 'day')) refuse(400, 'Please choose a tenure.');

  const rate = rateOf(offer, amount, months);
  const payout = c.req.query('interestPayment');
  const terms = {
    code: offer.code,
    amount,
    rate,
    startDate: dayjs().format('YYYY-MM-DD'),
    maturityDate: maturity.format('YYYY-MM-DD'),
    payout: payout === 'MIP' || payout === 'QIP' ? payout : undefined,
  };
  return c.json({
    instrumentId: offer.instrumentId,
    interestRate: rate,
    depositInterestRate: rate,
    maturityAmount: twoDecimals(maturityAmountOf(terms)),
    maturityDate: terms.maturityDate,
  });
});

interface Confirm {
  cartUniqueId: string;
  cartItemIds: number[];
  isConsentForDeposit?: boolean;
}

/** The app's own data about a deposit in the cart. */
interface Config {
  /** "TS" for a tax saver, "FD" for any other fixed deposit. */
  FDTYPES?: string;
  simulation: { finalInterest: { interestRate: number } };
  user: {
    tenure: { year: number; month: number; day: number };
    maturityInstruction: { label: string };
    interestPayment?: string;
    nominee?: { name?: string };
  };
}

/** Books deposits from the cart. */
export const depositOrders = new Hono().post('/:accountId/:cartId/confirmCartForDeposits', async c => {
  const customer = requireOwner(c, 'accountId');
  const { cartUniqueId, cartItemIds, isConsentForDeposit } = await bodyOf<Confirm>(c);
  const cart = cartOf(customer);
  const items = cart.cartItems.filter(({ id }) => cartItemIds.includes(id));
  if (cart.uniqueId !== cartUniqueId || !items.length || !isConsentForDeposit) {
    refuse(400, 'This deposit is no longer in your cart.');
  }
  const portfolio = portfolioOf(customer.id);
  for (const item of items) {
    const offer = depositOffers.find(({ instrumentId }) => instrumentId === item.instrumentId);
    const amount = item.totalAmount ?? 0;
    if (!offer) refuse(400, 'We don’t offer this deposit.');
    if (amount > (portfolio.account.bankBalance ?? 0))
      refuse(400, 'Your balance is too low for this deposit.');
    const { simulation, user, FDTYPES } = item.config as Config;
    const { maturityInstruction, interestPayment, nominee, tenure } = user;
    const { interestRate: rate } = simulation.finalInterest;
    if (FDTYPES !== offer.type || rate !== rateOf(offer, amount, tenure.year * 12 + tenure.month))
      refuse(400, 'This isn’t the deposit that we have quoted.');
    const isPaidOut = interestPayment === 'MIP' || interestPayment === 'QIP';
    openDeposit(
      portfolio,
      {
        code: offer.code,
        amount,
        rate,
        payout: isPaidOut ? interestPayment : undefined,
        instruction: maturityInstruction.label,
        nominee: nominee?.name,
      },
      tenure,
    );
  }
  changeCart(
    customer,
    cart.cartItems.filter(item => !items.includes(item)),
  );
  return done(c);
});
