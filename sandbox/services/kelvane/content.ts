/*
 * Supplies what the two packages need before they show customer data: banks with logos and
 * colours, texts, a content version and display settings. The bank list is built anew for each
 * call, because logo addresses depend on the request. The settings are mostly constants, with a
 * few parts read from the bank's documents. None of these calls asks who the caller is.
 */
import { type Context, Hono } from 'hono';
import { BANKS } from '../../aggregator/banks.ts';
import { bank } from '../../bank.ts';
import { spendCategories } from '../../data/spending.ts';
import { logoUrl } from './logoUrl.ts';

/** The backgrounds of a bank's cards. */
const CARDS = [
  ['#F3F6FD', '#0E1861'],
  ['#FDF5ED', '#5B141D'],
  ['#EBF9EF', '#00565F'],
  ['#F4F0FF', '#1F1374'],
  ['#FEFAE6', '#775011'],
];

/**
 * Colours repeat after five banks: index 5 gets the first pair again. The index is the position in
 * the full list, so a bank keeps its colours when a call asks for just a few. Banks without a logo
 * get an empty images object.
 */
const banks = (c: Context) =>
  BANKS.map(({ fipId, fipName, fiTypes, enable, hasLogo, lowSuccessRatio }, index) => ({
    fipId,
    fipName,
    fiTypes,
    enable,
    lowSuccessRatio,
    images: hasLogo
      ? { icon_square: logoUrl(c, fipId), icon_rectangle: `${logoUrl(c, fipId)}?shape=wide` }
      : {},
    light_primary_color: CARDS[index % CARDS.length][0],
    dark_primary_color: CARDS[index % CARDS.length][1],
  }));

/**
 * The question and options in the feedback form are keys, such as revokeConsentOption1, and not
 * readable texts.
 */
const passbookSettings = {
  logging: ['SCREEN', 'CTA', 'ERROR', 'API', 'WEBSOCKET', 'SDK'],
  features: { showFetchFailed: true, notificationCardIcon: true, showDematPercentageChange: false },
  spendCategories,
  others: { SAVINGS: '#7454F2', CURRENT: '#C77700', CREDIT: '#28BD9A', DEBIT: '#E54C6F' },
  portfolioAnalyser: {
    trend: '#8641f4',
    trendGrid: '#ECEDF3',
    marketCap: { LARGE_CAP: '#7454F2', MID_CAP: '#FEC93B', SMALL_CAP: '#4BB3F6' },
  },
  feedbackForm: {
    declineConsent: {
      question: 'revokeConsentQuestion',
      options: [1, 2, 3].map(index => `revokeConsentOption${index}`).map(key => ({ key, value: key })),
      otherOptionMaxLength: 100,
    },
  },
};

/** Texts, settings and the list of banks, for both packages. */
export const content = new Hono()
  .get('/pellarbanks', c => {
    // Without fipIds, the reply contains all banks. Unknown ids are left out silently.
    const wanted = c.req.query('fipIds')?.split(',');
    const shown = banks(c).filter(({ fipId }) => !wanted || wanted.includes(fipId));
    return c.json(Object.fromEntries(shown.map(one => [one.fipId, one])));
  })
  .get('/version', c => c.json({ success: true, contentVersion: bank.documents.passbook.contentVersion }))
  .get('/i18n', c => c.json({ success: true, kelvaneSdk: {}, pellarSdk: {} }))
  .get('/commonmisc', c =>
    c.json({ success: true, ...passbookSettings, pellarSdk: bank.documents.pellarSdk }),
  );
