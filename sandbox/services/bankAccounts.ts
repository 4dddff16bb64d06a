import { type Context, Hono } from 'hono';
import { owner } from '../bank.ts';
import { funds } from '../data/funds.ts';
import { holdingsOf } from '../records/holdings.ts';
import { portfolioOf } from '../records/portfolio.ts';

const ofCaller = (c: Context) => portfolioOf(owner(c, 'accountId').id);

/** The investment account: its bank account, its folios. */
export const bankAccounts = new Hono()
  .get('/:accountId/fetchBankBalance', c => c.json(ofCaller(c).account))
  .post('/:accountId/fetchMobileEmailRta', c => {
    const { phone, email } = owner(c, 'accountId');
    return c.json({ mobile: phone, email });
  })
  .get('/:accountId/fetchFolioByAccountId', c => {
    // A scheme can go into any folio that the customer has with its fund house.
    const scheme = Number(c.req.query('instrumentId'));
    const held = holdingsOf(ofCaller(c).orders);
    const house = [...funds, ...held.map(({ fund }) => fund)].find(({ id }) => id === scheme)?.house.id;
    const folios = held
      .filter(({ fund }) => fund.house.id === house)
      .map(({ fund, folio }) => ({
        existingInvestment: fund.id === scheme ? 1 : 0,
        serviceProviderAccountId: folio.id,
        serviceProviderAccountNumber: folio.number,
        isHeldAway: Boolean(folio.brokerType),
      }));
    return c.json(folios);
  })
  // The e-mail arrives nowhere.
  .post('/:accountId/sendHoldings', c => c.json({ sentTo: owner(c, 'accountId').email }));
