import { type Context, Hono } from 'hono';
import { funds, seriesFunds } from '../../data/funds.ts';
import { jsonParam, matching, ordered, paginate } from '../../listQuery.ts';
import { heldNow } from '../../records/holdings.ts';
import { portfolioOfCaller } from '../../records/portfolio.ts';
import {
  benchmarkHistory,
  offers,
  peersOf,
  priceHistory,
  schemeById,
  schemeDetails,
  schemeRow,
  securitiesOf,
} from '../../records/schemes.ts';
import { refuse } from '../../refusal.ts';

const requestedFund = (c: Context) =>
  schemeById(Number(c.req.param('id'))) ?? refuse(404, 'We don’t know this scheme.');

/** An empty string restricts nothing. */
const withoutEmptyStrings = (filter: Record<string, unknown> = {}) =>
  Object.fromEntries(Object.entries(filter).filter(([, value]) => value !== ''));

/** The funds that can be bought, with their details. */
export const schemes = new Hono()
  .get('/searchForReporting', c => {
    const isNfo = c.req.query('isNfo') === 'true';
    const isUpcoming = c.req.query('isNfoUpcoming') === 'true';
    const { mutualFundsMinSIPAmount: least, ...filter } = withoutEmptyStrings(jsonParam(c, 'searchFilter'));
    const isForSwitchOrTransfer = filter.mutualFundsIsSwitchInAllowed || filter.mutualFundsIsSTPAllowed;
    const offered = offers.filter(offer => offer.isUpcoming === isUpcoming).map(({ fund }) => fund);
    const rows = (isNfo ? offered : isForSwitchOrTransfer ? [...funds, ...seriesFunds] : funds)
      .map(schemeRow)
      .filter(({ instrumentFullName = '' }) =>
        instrumentFullName.toLowerCase().includes((c.req.query('searchTerm') ?? '').trim().toLowerCase()),
      );
    const found = matching(rows, filter).filter(
      row => !least || Number(row.mutualFundsMinSIPAmount) <= Number(least),
    );
    return c.json({ ...paginate(c, ordered(found, jsonParam(c, 'orderBy'))), totalNfo: offers.length });
  })
  .get('/:id/getFundDetails', c => c.json(schemeDetails(requestedFund(c))))
  .get('/:id/:accountId/getFundDetailsByAccountId', c => {
    const fund = requestedFund(c);
    const held = heldNow(portfolioOfCaller(c).orders);
    const accountHasHoldingsForScheme = held.some(one => one.fund.id === fund.id);
    return c.json({ ...schemeDetails(fund), accountHasHoldingsForScheme });
  })
  .get('/:id/getFundDetailsAlongWithPrices', c =>
    c.json({
      instrumentPrices: priceHistory(requestedFund(c)),
      benchmarkInstrumentPrices: benchmarkHistory(requestedFund(c)),
      benchmarkInstrumentName: schemeDetails(requestedFund(c)).benchmarkInstrumentName,
    }),
  )
  .get('/:id/getFundHoldings', c => c.json(securitiesOf(requestedFund(c))))
  .get('/:id/getFundAnalytics', c => c.json(peersOf(requestedFund(c))));
