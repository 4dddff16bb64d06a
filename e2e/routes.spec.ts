import { ROUTE_NAMES } from '../src/app/journeys';
import { expect, test } from './phone';

/** What a journey can't be opened without. */
const params: Partial<Record<(typeof ROUTE_NAMES)[number], object>> = {
  dashboard_goals: { screen: 'edit_goals', params: { item: { id: 1, name: 'Dream Home' } } },
};

test('every route opens without an error', async ({ phone, page }) => {
  await phone.signIn('FULL');
  const reports = () =>
    page.evaluate(
      () =>
        (window as unknown as { plenviaDevice: { crashes: { reports: { message: string }[] } } })
          .plenviaDevice.crashes.reports,
    );
  const waysIn = ['splash', 'signInMpin'];
  for (const name of ROUTE_NAMES.filter(route => !waysIn.includes(route))) {
    await phone.device('open', name, params[name]);
    await expect.poll(() => phone.place(), name).toContain(name);
    expect(await reports(), name).toEqual([]);
  }
});
