/*
 * Serves the lists and code tables that forms and other screens choose from. Most routes just
 * return data from the data modules, and a few pick or build the answer from the request. The
 * global options are put together from several sources, and a later key replaces an earlier one of
 * the same name, so the order of the spreads matters. The codes of the contact owners are their
 * positions counted from 1, so a new label belongs at the end of that list if the existing codes
 * are to stay.
 */
import { Hono } from 'hono';
import { bodyOf } from '../bank.ts';
import { APPUSERSTATUS, FATCA_DONE, KYCSTATUS, ORDER_CODES } from '../codes.ts';
import { depositOptions } from '../data/depositOffers.ts';
import { euinOf } from '../data/employees.ts';
import * as options from '../data/formOptions.ts';
import { instrumentCategories } from '../data/funds.ts';
import { goalCategories } from '../data/goalCategories.ts';
import * as investing from '../data/investing.ts';
import { countries, states } from '../data/places.ts';

/** A code table in the bank's format: `{ name: { value } }`. */
const codeTable = (codes: Record<string, number>) =>
  Object.fromEntries(Object.entries(codes).map(([name, value]) => [name, { value, name }]));

/**
 * The value of the type parameter that selects the relationships for deposits. It is a string
 * because query parameters are strings. Any other value, or none, gives those for funds.
 */
const DEPOSITS = '1';

/** Tables that are the same for every customer. */
export const masterData = new Hono()
  .get('/Meta/fetchGlobalOptions', c =>
    c.json({
      APPUSERSTATUS: codeTable(APPUSERSTATUS),
      KYCSTATUS: codeTable(KYCSTATUS),
      FATCAREGISTRATIONSTATUS: codeTable({ done: FATCA_DONE }),
      ...depositOptions,
      ...Object.fromEntries(Object.entries(ORDER_CODES).map(([name, codes]) => [name, codeTable(codes)])),
      EMAILCONTACTBELONGSTO: Object.fromEntries(
        options.contactOwners.map((label, index) => [label, { value: index + 1, label }]),
      ),
      RTACANCELLATIONCODES: options.stopReasons,
    }),
  )
  .post('/EuinMapping/euinValidity', async c => {
    const { rmReferralCode } = await bodyOf<{ rmReferralCode: string }>(c);
    return c.json(euinOf(rmReferralCode));
  })
  .get('/ServiceProvider/fetchServiceProviders', c => c.json(investing.fundHouses))
  .get('/InstrumentCategory/fetchInstrumentCategories', c => c.json(instrumentCategories))
  .get('/Instrument/fetchInstrumentDoc/:code', c => {
    // The address is encoded as a whole, slashes and colon included, so the receiver has to decode
    // it before opening it. For the code 7 and the doc_type sid it ends in
    // %2Fdocuments%2F7%2Fsid.pdf.
    const address = `https://www.veltrabank.example/documents/${c.req.param('code')}/${c.req.query('doc_type')}.pdf`;
    return c.json({ url: encodeURIComponent(address) });
  })
  .get('/RiskProfile/fetchRiskProfiles', c =>
    c.json(investing.riskProfiles(c.req.header('locale') === 'hi_lv')),
  )
  .get('/GoalCategory/fetchGoalCategories', c => c.json(goalCategories))
  .get('/BusinessCalendar/fetchBusinessCalendar', c => c.json(investing.businessCalendar()))
  .get('/Country/fetchCountries', c => c.json(countries))
  .get('/State/fetchStates', c => c.json(states))
  .get('/Meta/fetchGlobalOptionsForIdentifier/MARITALSTATUS', c => c.json(options.maritalStatuses))
  .get('/Meta/fetchGlobalOptionsForIdentifier/GENDER', c => c.json(options.genders))
  .get('/IdentificationType/fetchIdentificationTypes', c => c.json(options.identificationTypes))
  .get('/Relationship/fetchRelationships', c =>
    c.json(options.relationships[c.req.query('type') === DEPOSITS ? 'deposits' : 'funds']),
  )
  .get('/AddressType/fetchAddressTypes', c => c.json(options.addressTypes))
  .get('/WealthSource/fetchWealthSources', c => c.json(options.wealthSources))
  .get('/InvestorType/fetchInvestorTypes', c => c.json(options.investorTypes))
  .get('/Occupation/fetchOccupations', c => c.json(options.occupations))
  .get('/IncomeSlab/fetchIncomeSlabs', c => c.json(options.incomeSlabs));
