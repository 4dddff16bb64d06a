import { Hono } from 'hono';
import type { PreLoginUser } from '#/core/types';
import { bodyOf, nextId, remembered } from '../bank.ts';

/** What was chosen on each phone before anybody signed in. */
export const choicesOn = (deviceId: string) => remembered<PreLoginUser[]>('preLogin', deviceId, () => []);

export const preLogin = new Hono()
  .get('/fetchPreLoginUsers', c => c.json(choicesOn(c.req.query('deviceId') ?? '')))
  .post('/savePreLoginData', async c => {
    const { deviceId, userData } = await bodyOf<{
      deviceId: number;
      userData: PreLoginUser['preLoginUser']['userData'];
    }>(c);
    // The phone has one record, and this is all of it.
    choicesOn(String(deviceId))[0] = { preLoginUser: { userData } };
    return c.json({ id: nextId() });
  });
