import { listenToPushTaps } from './push';

// What an iPhone hands over for a notification that came through Apple's service.
const mockResponse = {
  notification: {
    request: {
      identifier: '1',
      content: { data: null },
      trigger: { type: 'push', payload: { aps: { alert: 'Your statement' }, screen: 'dashboard' } },
    },
  },
};
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationChannelAsync: async () => {},
  setNotificationHandler: () => {},
  getLastNotificationResponse: () => mockResponse,
  clearLastNotificationResponse: () => {},
  addNotificationResponseReceivedListener: () => ({ remove() {} }),
}));

test('a notification that was tapped on an iPhone tells where it leads', () => {
  const onTap = jest.fn();
  listenToPushTaps(onTap);
  expect(onTap).toHaveBeenCalledWith(
    { messageId: '1', data: expect.objectContaining({ screen: 'dashboard' }) },
    'start',
  );
});
