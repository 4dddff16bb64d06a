import { type Context, Hono } from 'hono';
import { BANKS } from '../../aggregator/banks.ts';
import { bank } from '../../bank.ts';
import { logoUrl } from './logoUrl.ts';

const banks = (c: Context) =>
  BANKS.map(({ fipId, fipName, fiTypes, enable, hasLogo, lowSuccessRatio }) => ({
    fipId,
    fipName,
    fiTypes,
    enable,
    lowSuccessRatio,
    images: hasLogo ? { icon_square: logoUrl(c, fipId) } : {},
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
