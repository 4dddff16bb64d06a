/*
 * Opens and renews passbook sessions, which are kept in the bank's session map under their auth
 * token. A session starts either from the app's token or from a phone number and a one-time code,
 * and the refresh route swaps it for a new one.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { bank, bodyOf, customerOf } from '../../bank.ts';
import { OTP } from '../../codes.ts';
import { refuse } from '../../refusal.ts';

const base64 = (text: string) => Buffer.from(text).toString('base64');

/**
 * Adds a session and leaves the customer's others in place, so several can be open at once.
 */
function openPassbookSession(customerId: number) {
  const authToken = `passbook-${randomUUID()}`;
  const refreshToken = `passbook-refresh-${randomUUID()}`;
  bank.sessions.set(authToken, { customerId, refreshToken });
  return { authToken, refreshToken };
}

/**
 * The token comes inside a JSON string. Without that string, the result is undefined.
 */
const tokenIn = (tokenData?: string): string | undefined => JSON.parse(tokenData ?? '{}').token;

interface SignOn {
  userId: string;
  ssoUserProfile: { tokenData?: string };
}

/** The passbook's own session. It starts with the app's token. */
export const session = new Hono()
  .post('/v2/authorize/sso', async c => {
    const { userId, ssoUserProfile } = await bodyOf<SignOn>(c);
    const customer = customerOf(tokenIn(ssoUserProfile.tokenData));
    // An unknown token finds no customer, so it gets the same answer as a token that belongs to
    // another phone number.
    if (customer?.phone !== userId) return c.json({ success: false, message: 'Not your session' });
    return c.json({ success: true, panNo: base64(customer.pan), ...openPassbookSession(customer.id) });
  })
  /** A refresh token can only be used once. */
  .get('/v1/authorize/refresh', c => {
    const sentToken = c.req.header('x-refresh-kelvane')?.replace('Bearer ', '');
    // The map is keyed by auth token, so finding a refresh token means going through the entries.
    const found = [...bank.sessions].find(([, { refreshToken }]) => refreshToken === sentToken);
    if (!found) refuse(401, 'Session Expired!');
    // Removing the entry ends the old auth token together with its refresh token.
    bank.sessions.delete(found[0]);
    return c.json({ success: true, ...openPassbookSession(found[1].customerId) });
  })
  .post('/v1/authorize/generateOTP', async c => {
    const { contactNumber } = await bodyOf<{ contactNumber: string }>(c);
    const isKnown = bank.customers.some(({ phone }) => phone === contactNumber);
    return c.json({ success: isKnown, message: isKnown ? 'OTP sent' : 'This number is unknown' });
  })
  .post('/v1/authorize/verifyOTP', async c => {
    const { otp, mobile } = await bodyOf<{ otp: string; mobile: string }>(c);
    const customer = bank.customers.find(({ phone }) => phone === mobile);
    if (!customer || otp !== OTP) return c.json({ success: false, message: 'Invalid OTP' });
    return c.json({ success: true, ...openPassbookSession(customer.id) });
  });
