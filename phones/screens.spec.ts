import { ROUTE_GROUPS, ROUTE_PARAMS } from '../e2e/routes';
import { expect, type Phone, test } from './phone';

/** Its slides turn by themselves. */
const MOVING = ['app_journey'];

/** Whatever goes on while nobody touches the phone costs battery and data. */
async function comesToRest({ simulated, bank, wait }: Phone) {
  const { clock, views } = simulated;
  const countCalls = async () => (await bank.calls('')).length;
  for (let tries = 0; tries < 4; tries++) {
    const [since, calls] = [clock.now, await countCalls()];
    await wait(30_000);
    if (views.changedAt <= since && (await countCalls()) === calls) return true;
  }
  return false;
}

for (const routes of ROUTE_GROUPS) {
  test(`${routes[0]} to ${routes.at(-1)} open with their tabs, and come to rest`, async ({ phone }) => {
    await phone.signIn('FULL');
    for (const name of routes) {
      await phone.open('landing');
      // A touch keeps the app from locking.
      await phone.press(/^Discover/);
      await phone.open(name, ROUTE_PARAMS[name]);
      await phone.at(name);
      await phone.pressTabs();
      if (!MOVING.includes(name)) expect(await comesToRest(phone), `${name} comes to rest`).toBe(true);
      expect(phone.problems(), name).toEqual([]);
    }
  });
}
