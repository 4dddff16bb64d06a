import { Hono } from 'hono';
import { requireOwner } from '../bank.ts';
import { holdingsOf } from '../records/holdings.ts';
import { portfolioOfCaller } from '../records/portfolio.ts';
import { schemeById } from '../records/schemes.ts';

/** The investment account: its bank account, its folios. */
export const bankAccounts = new Hono()
  .get('/:accountId/fetchBankBalance', c => c.json(portfolioOfCaller(c).account))
  .post('/:accountId/fetchMobileEmailRta', c => {
    const { phone, email } = requireOwner(c, 'accountId');
    return c.json({ mobile: phone, email });
  })
  .get('/:accountId/fetchFolioByAccountId', c => {
    // A scheme can go into any folio that the customer has with its fund house.
    const scheme = Number(c.req.query('instrumentId'));
    const held = holdingsOf(portfolioOfCaller(c).orders);
    const ofScheme = held.filter(({ fund }) => fund.id === scheme);
    const house = (schemeById(scheme) ?? ofScheme[0]?.fund)?.house.id;
    // One folio may hold several schemes.
    const folios = new Map(
      held.filter(({ fund }) => fund.house.id === house).map(({ folio }) => [folio.id, folio]),
    );
    return c.json(
      [...folios.values()].map(({ id, number, brokerType }) => ({
        existingInvestment: ofScheme.some(({ folio }) => folio.id === id) ? 1 : 0,
        serviceProviderAccountId: id,
        serviceProviderAccountNumber: number,
        isHeldAway: Boolean(brokerType),
      })),
    );
  })
  // No e-mail is really sent.
  .post('/:accountId/sendHoldings', c => c.json({ sentTo: requireOwner(c, 'accountId').email }));
