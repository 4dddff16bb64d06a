import { type Context, Hono } from 'hono';
import { BANKS } from '../../aggregator/banks.ts';
import { bank } from '../../bank.ts';
import { logoUrl } from './logoUrl.ts';

/** The backgrounds of a bank's cards. */
const CARDS = [
  ['#F3F6FD', '#0E1861'],
  ['#FDF5ED', '#5B141D'],
  ['#EBF9EF', '#00565F'],
  ['#F4F0FF', '#1F1374'],
  ['#FEFAE6', '#775011'],
];

const banks = (c: Context) =>
  BANKS.map(({ fipId, fipName, fiTypes, enable, hasLogo, lowSuccessRatio }, place) => ({
    fipId,
    fipName,
    fiTypes,
    enable,
    lowSuccessRatio,
    images: hasLogo ? { icon_square: logoUrl(c, fipId), icon_rectangle: logoUrl(c, fipId) } : {},
    light_primary_color: CARDS[place % CARDS.length][0],
    dark_primary_color: CARDS[place % CARDS.length][1],
  }));

/** Texts, settings and the list of banks, for both packages. */
export const content = new Hono()
  .get('/pellarbanks', c => {
    const wanted = c.req.query('fipIds')?.split(',');
    const shown = banks(c).filter(({ fipId }) => !wanted || wanted.includes(fipId));
    return c.json(Object.fromEntries(shown.map(one => [one.fipId, one])));
  })
  .get('/i18n', c => c.json({ pellarSdk: {} }))
  .get('/commonmisc', c => c.json({ pellarSdk: bank.documents.pellarSdk }));
