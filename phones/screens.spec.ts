import { ROUTE_GROUPS, ROUTE_PARAMS } from '../e2e/routes';
import { expect, test } from './phone';

for (const routes of ROUTE_GROUPS) {
  test(`${routes[0]} to ${routes.at(-1)} open, and so do their tabs`, async ({ phone }) => {
    await phone.signIn('FULL');
    for (const name of routes) {
      await phone.open('landing');
      await phone.open(name, ROUTE_PARAMS[name]);
      await phone.at(name);
      await phone.pressTabs();
      expect(phone.problems(), name).toEqual([]);
    }
  });
}
