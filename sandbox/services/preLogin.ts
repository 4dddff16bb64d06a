import { Hono } from 'hono';
import type { PreLoginUser } from '#/core/types';
import { bodyOf, nextId, remembered } from '../bank.ts';

/** What was chosen on each phone before anybody signed in. */
export const choicesOn = (deviceId: string) => remembered<PreLoginUser[]>('preLogin', deviceId, () => []);

export const preLogin = new Hono()
  .get('/fetchPreLoginUsers', c => c.json(choicesOn(c.req.query('deviceId') ?? '')))
  .post('/savePreLoginData', async c => {
    const { deviceId, userData } = await bodyOf<{ deviceId: number; userData: object }>(c);
    const choices = choicesOn(String(deviceId));
    const id = nextId();
    // A new choice joins those made before; the phone has one record.
    choices[0] = { preLoginUser: { userData: { ...choices[0]?.preLoginUser.userData, ...userData } } };
    return c.json({ id });
  });
