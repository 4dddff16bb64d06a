import { createGoal } from '#/bank/goals/api';
import type { CreateGoalRequest } from '#/bank/goals/types';
import { RemoveUserData } from '#/core/session/removal';
import { getGlobalOptions } from '#/core/session/session';
import type { TransactionOtpParams } from '#/features/cart/orderTypes';
import { placeHoldingOrder } from '#/features/cart/placeOrderItem';
import { addDepositToCart } from '#/features/deposits/booking/cart';
import type { DepositForm } from '#/features/deposits/booking/form';
import type { DepositOptions } from '#/features/deposits/booking/options';
import { addFamilyMember } from '#/features/family/api';
import { addFundToCart } from '#/features/orders/addFundToCart';
import type { Order } from '#/features/orders/fromHolding/review/order';
import { requestOrderOtp } from '#/features/orders/fromHolding/review/requestOrderOtp';
import { bank } from '../../sandbox/bank';
import { hold, signIn, untilHeld } from './phone';

const SALE = { kind: 'sell', fromInstrument: { instrumentId: 101 }, amount: '5000', activeBtnIndex: 0 };
const DEPOSIT_CODES = { DEPOSITINSTRUMENT: { BOSCODES: { TS: { value: 'TS' } } } } as object;
const CODED = { cartId: 1, cartUniqueId: 'one', cartItemIds: [1], otpCartItem: 1 };

/**
 * Each of these makes several calls. By the time the first one is answered, its customer has left, and another one has
 * signed in.
 */
test.each<[string, string, number | undefined, () => Promise<unknown>]>([
  ['an order for the cart', 'fetchCartByAccountId', undefined, () => requestOrderOtp(SALE as Order)],
  [
    'an order with its code',
    'verifyOTPForTransaction',
    200,
    () => placeHoldingOrder('1', CODED as TransactionOtpParams),
  ],
  [
    'a fund',
    'fetchUserDetailsByToken',
    undefined,
    () => addFundToCart({ instrumentId: 1005, transactionSubType: 1 }, {}),
  ],
  ['a goal', 'fetchGoalsForAccount', undefined, () => createGoal(5001, { name: 'Car' } as CreateGoalRequest)],
  [
    'a deposit',
    'fetchUnclassifiedGoal',
    undefined,
    () =>
      addDepositToCart(
        5001,
        { kind: 'TD' } as DepositForm,
        { instrumentId: 1 },
        DEPOSIT_CODES as DepositOptions,
      ),
  ],
  ['an invitation', 'getSentRequests', undefined, () => addFamilyMember(101, '70100102')],
])('%s never continues in the next customer’s session', async (_, first, status, begin) => {
  await signIn('FULL');
  await getGlobalOptions();
  const answer = hold(first, status, { body: { success: true } });
  const work = begin().catch(() => {});
  await untilHeld(first);
  await RemoveUserData();
  await signIn('BIG');
  const { length } = bank.calls;
  answer();
  await work;
  expect(bank.calls.slice(length)).toEqual([]);
});
