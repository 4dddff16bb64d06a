import { Hono } from 'hono';
import { APPUSERSTATUS, KYCSTATUS } from '../codes.ts';

/** `{ name: { value } }`, the form in which the bank hands out its code tables. */
const codeTable = (codes: Record<string, number>) =>
  Object.fromEntries(Object.entries(codes).map(([name, value]) => [name, { value, name }]));

/** Tables that are the same for every customer. */
export const masterData = new Hono().get('/Meta/fetchGlobalOptions', c =>
  c.json({ APPUSERSTATUS: codeTable(APPUSERSTATUS), KYCSTATUS: codeTable(KYCSTATUS) }),
);
