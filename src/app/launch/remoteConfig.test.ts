import { useStore } from '#/core/store';
import { readDocument } from '#/platform/documents';
import { updateApp } from './appUpdate';
import { fetchAppFireStoreConfigs, updateFeatureStatus } from './remoteConfig';

jest.mock('#/platform/documents', () => ({ readDocument: jest.fn() }));
jest.mock('#/platform/build', () => ({ ...jest.requireActual('#/platform/build'), isIOS: true }));
jest.mock('#/platform/storeUpdate', () => ({ offerUpdate: async () => 'notNeeded' }));

const settings = jest.mocked(readDocument);

test.each([
  ['no document', undefined],
  ['empty sections', { appConfigs: null, appVersionUpdateConfig: null }],
  ['sections that aren’t objects', { appConfigs: 'on', appVersionUpdateConfig: 2 }],
  ['a version entered as a number', { appVersionUpdateConfig: { updateType: 'immediate', iosVersion: 2 } }],
])('%s: the app starts with its default settings', async (_, document) => {
  settings.mockResolvedValue(document);
  updateFeatureStatus(await fetchAppFireStoreConfigs());
  await updateApp();
  expect(useStore.getState().isKelvaneEnabled).toBe(true);
});

test('a flag that is missing from the bank’s settings, or is a string, is off', async () => {
  settings.mockResolvedValue({ appConfigs: { isZTREnabled: true, isLuminaraModalEnabled: 'false' } });
  updateFeatureStatus(await fetchAppFireStoreConfigs());
  expect(useStore.getState()).toMatchObject({
    isZtrFeatureEnabled: true,
    isKelvaneEnabled: false,
    isLuminaraModalEnabled: false,
  });
});

test('uses the default settings when the bank’s can’t be read', async () => {
  settings.mockRejectedValue(new Error('Request failed with status code 403'));
  const { appConfigs } = await fetchAppFireStoreConfigs();
  expect(appConfigs).toMatchObject({ isKelvaneEnabled: true, isNewTokenExpiryLogic: false });
});
