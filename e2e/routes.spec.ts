import { expect, test } from './phone';
import { ROUTE_GROUPS, ROUTE_PARAMS } from './routes';

for (const routes of ROUTE_GROUPS) {
  test(`${routes[0]} to ${routes.at(-1)} open without an error`, async ({ phone }) => {
    await phone.signIn('FULL');
    for (const name of routes) {
      await phone.device('open', name, ROUTE_PARAMS[name]);
      await expect.poll(() => phone.currentRoute(), name).toContain(name);
      expect(phone.errors, name).toEqual([]);
    }
  });
}
