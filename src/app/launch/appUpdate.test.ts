import { useStore } from '#/core/store';
import { offerUpdate } from '#/platform/storeUpdate';
import { updateApp } from './appUpdate';

jest.mock('#/platform/storeUpdate', () => ({ offerUpdate: jest.fn() }));
jest.mock('#/platform/build', () => ({ ...jest.requireActual('#/platform/build'), isIOS: true }));
jest.mock('#/platform/deviceInfo', () => ({ deviceInfo: { version: '1.0.0' } }));
jest.mock('#/core/clock', () => ({ ...jest.requireActual('#/core/clock'), pause: () => Promise.resolve() }));

const offer = jest.mocked(offerUpdate);
const policy = (updateType: 'immediate' | 'flexible', iosVersion = '1.1.0') =>
  useStore.setState({ appFirestoreConfigs: { appVersionUpdateConfig: { updateType, iosVersion } } });

beforeEach(() => offer.mockReset());

test('a forced update blocks the start until nothing is left to update', async () => {
  policy('immediate');
  offer.mockResolvedValueOnce('failed').mockResolvedValueOnce('offered').mockResolvedValueOnce('notNeeded');
  await updateApp();
  expect(offer).toHaveBeenCalledTimes(3);
});

test('an optional update doesn’t block the start', async () => {
  policy('flexible');
  offer.mockReturnValue(new Promise(() => {}));
  await updateApp();
  expect(offer).toHaveBeenCalledTimes(1);
});

test('lets the customer in when the store fails, and offers no update to the latest version', async () => {
  policy('immediate');
  offer.mockRejectedValueOnce(new Error());
  await updateApp();
  policy('immediate', '1.0.0');
  await updateApp();
  expect(offer).toHaveBeenCalledTimes(1);
});
