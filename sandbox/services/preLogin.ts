import { Hono } from 'hono';
import type { PreLoginUser } from '#/core/types';
import { bodyOf, nextId, serviceState } from '../bank.ts';

/** What guests have chosen, by phone. */
export const choicesOn = (deviceId: string) => serviceState<PreLoginUser[]>('preLogin', deviceId, () => []);

export const preLogin = new Hono()
  .get('/fetchPreLoginUsers', c => c.json(choicesOn(c.req.query('deviceId') ?? '')))
  .post('/savePreLoginData', async c => {
    const { deviceId, userData } = await bodyOf<{
      deviceId: number;
      userData: PreLoginUser['preLoginUser']['userData'];
    }>(c);
    // Each phone has one record, and a save replaces all of it.
    choicesOn(String(deviceId))[0] = { preLoginUser: { userData } };
    return c.json({ id: nextId() });
  });
