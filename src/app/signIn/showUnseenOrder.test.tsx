import { act } from '@testing-library/react-native';
import { Text } from 'react-native';
import { sendOrder } from '#/bank/cart/unseenOrder';
import { RefusedError } from '#/core/errors';
import { RemoveUserData } from '#/core/session/removal';
import { currentRoute, show, signIn } from '#/testing/phone';
import { showUnseenOrder } from './showUnseenOrder';

const noAnswer = () => new Promise<never>(() => {});
const refusal = () => Promise.reject(new RefusedError('Not now.'));

test.each([
  ['an order without an answer', 'investment', noAnswer, 'FULL', 'otp_confirmation'],
  ['a deposit without an answer', 'deposit', noAnswer, 'FULL', 'deposit'],
  ['a refused order', 'investment', refusal, 'FULL', 'splash'],
  ['another customer’s order', 'investment', noAnswer, 'BIG', 'splash'],
] as const)(
  'after the session has ended, %s leads the next one to the right page',
  async (_, kind, send, next, page) => {
    await signIn('FULL');
    sendOrder(kind, send).catch(() => {});
    await RemoveUserData();
    await signIn(next);
    await show(<Text>The app</Text>);
    await act(showUnseenOrder);
    expect(currentRoute().name).toBe(page);
  },
);
