import { preventAutoHideAsync } from 'expo-splash-screen';

jest.mock('expo-splash-screen', () => ({ preventAutoHideAsync: jest.fn(async () => true) }));
// In the app's build, the modules of the first page run only when it is rendered.
jest.mock('./src/app/App', () => () => null);

test('the splash screen is kept before anything is rendered', () => {
  require('./index');
  expect(preventAutoHideAsync).toHaveBeenCalled();
});
