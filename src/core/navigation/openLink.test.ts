import { Linking } from 'react-native';
import { deferMessages, showDeferredMessages } from '../session/tellCustomer';
import { openLink } from './openLink';

let mockFront = '';
jest.mock('./navigation', () => ({
  ...jest.requireActual('./navigation'),
  sameScreenCheck: () => {
    const screen = mockFront;
    return () => mockFront === screen;
  },
}));

test.each([
  ['opens on their return', 'reports', true],
  ['stays closed if the app has locked meanwhile', 'signInMpin', false],
])('a link that comes while the customer is in another app %s', async (_, screen, isOpen) => {
  const opened = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue();
  mockFront = 'reports';
  deferMessages();
  const opening = openLink('https://bank.example/statement.pdf');
  await new Promise(setImmediate);
  expect(opened).not.toHaveBeenCalled();
  mockFront = screen;
  showDeferredMessages();
  expect(await opening).toBe(isOpen);
  expect(opened).toHaveBeenCalledTimes(isOpen ? 1 : 0);
});
