import { act, screen, userEvent } from '@testing-library/react-native';
import { advanceClock } from '#/core/clock';
import { useStore } from '#/core/store';
import { currentRoute, open } from '#/testing/phone';

jest.mock('#/platform/storeReview', () => ({ askForReview: () => new Promise(() => {}) }));

test('a store that never answers doesn’t hold up the customer, and a second, impatient press leads nowhere else', async () => {
  useStore.setState({ isDevice: true });
  await open('otp_confirmation', { params: { randomString: 'Success' } });
  const wait = () => act(async () => advanceClock(2000));
  await wait();
  await userEvent.press(screen.getByRole('button', { name: 'Track Order Status' }));
  await wait();
  await userEvent.press(screen.getByRole('button', { name: 'Make another investment' }));
  await wait();
  expect(currentRoute().name).toBe('order_history');
  await wait();
  expect(currentRoute().name).toBe('order_history');
});
