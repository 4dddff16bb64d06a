import { openUrl } from './urls.web';

test('a browser reports that it can’t open a malformed URL', async () => {
  expect(await openUrl('https://')).toBe(false);
});
