import { fireStoreConfigs } from '#/core/bankConfig';
import { offerUpdate } from '#/platform/storeUpdate';
import { fault } from '#/testing/phone';
import { bank } from '../../../sandbox/bank';
import { launch } from './launch';
import { useLaunch } from './launchState';

jest.mock('#/platform/storeUpdate', () => ({ offerUpdate: jest.fn() }));
jest.mock('#/platform/build', () => ({ ...jest.requireActual('#/platform/build'), isIOS: true }));
jest.mock('#/platform/deviceInfo', () => ({
  ...jest.requireActual('#/platform/deviceInfo'),
  deviceInfo: { version: '1.0.0' },
}));

test('a forced update blocks the start even when the bank’s settings arrive late', async () => {
  bank.documents.appConfigs = { appVersionUpdateConfig: { updateType: 'immediate', iosVersion: '1.1.0' } };
  fault(fireStoreConfigs.appFirestoreConfigs.documentId, 503);
  const wasOver: boolean[] = [];
  jest.mocked(offerUpdate).mockImplementation(async () => {
    await new Promise(resolve => setTimeout(resolve, 100));
    wasOver.push(useLaunch.getState().isComplete);
    return 'notNeeded';
  });
  await launch();
  expect(wasOver).toEqual([false]);
});
