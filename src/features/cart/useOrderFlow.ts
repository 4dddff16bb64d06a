import { useEffectEvent, useState } from 'react';
import { cartPath, hasAnyItem } from '#/bank/cart/api';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { errors, RefusedError } from '#/core/errors';
import { useAsyncLock } from '#/core/hooks/useAsyncLock';
import { navigate, pushOnce, useNavigationType, useOnNavigationFocus } from '#/core/navigation/navigation';
import { useSameVisitCheck } from '#/core/navigation/useSameVisitCheck';
import { reloadQueries } from '#/core/query/queryClient';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import { type AccountId, currentAccountId } from '#/core/user/account';
import { useKycGate } from '#/features/kyc/useKycGate';
import { useTransactionOtp } from '#/features/otp/useTransactionOtp';
import { fetchTransactionGroups, type TransactionGroups } from './orderApi';
import type { CartOrder, GroupKind, OrderOrigin } from './orderTypes';
import { type Placement, placeOrderItem } from './placeOrderItem';

/** "grouped": the order needs several codes, and continues on their screen. "stopped": nothing was ordered. */
type OrderOutcome = Placement | 'grouped' | 'stopped';

interface OrderFlowOptions extends OrderOrigin {
  /** False for carts where only the bank checks the KYC. */
  checksKyc?: boolean;
  /**
   * Orders the cart's version that comes with the confirmed code. Without it, the reviewed version is ordered, so the
   * bank refuses a cart that has changed since.
   */
  ordersVerifiedVersion?: boolean;
  /** The screen's name in analytics. */
  page?: string;
}

/**
 * The order flow, from a reviewed cart to placed orders: KYC, groups, code, confirmation, result.
 *
 *     const orderFlow = useOrderFlow({ goalName });
 *     const order = () => orderFlow.place({ cart, items: ticked, filter, rmReferralCode });
 *     …
 *     <OrderSheets {...orderFlow} />
 *
 * `place` orders exactly what it is given, whatever is ticked or loaded meanwhile. A second press does nothing until
 * the first one has ended. The flow shows each sheet, message and result itself, and `place` returns how it ended.
 * `isBusy`: the screen waits for the bank. `isConfirming`: the code is being checked or the order has been sent, so
 * Back must do nothing.
 *
 * If the customer updates their KYC first, `place` ends, and the same order continues once they are back. If `resume`
 * is given, it runs instead.
 */
export function useOrderFlow({
  checksKyc = true,
  ordersVerifiedVersion = false,
  page = analyticsKeys.pages.Investment_CART,
  ...origin
}: OrderFlowOptions) {
  const navigation = useNavigationType();
  const otp = useTransactionOtp();
  const [isConfirming, setIsConfirming] = useState(false);
  const sameVisitCheck = useSameVisitCheck();
  const gate = useKycGate({ page });
  const closeDialogs = useEffectEvent(() => {
    if (!isConfirming) otp.open?.answer(undefined);
    gate.advice?.answer(false);
    gate.closeSheet();
  });
  // When the customer leaves, perhaps by a link, the cart may change while they are away.
  useOnNavigationFocus(() => () => closeDialogs());

  const verify = (code: string, reference: string) => {
    setIsConfirming(true);
    const isSameVisit = sameVisitCheck();
    return otp.service.verify(code, reference).catch(error => {
      setIsConfirming(false);
      // Once the customer has left, no other code can be typed: it would be for a cart that may have changed since.
      if (!isSameVisit()) otp.open?.answer(undefined);
      throw error;
    });
  };

  const confirm = async (
    order: CartOrder,
    groups: TransactionGroups,
    type: GroupKind,
  ): Promise<OrderOutcome> => {
    const [group, ...others] = groups[type];
    if (others.length) {
      pushOnce('otp_verification', { params: { order, origin, groups, type } });
      return 'grouped';
    }
    const emailGroup = groups.emailGroup.length === 1 ? groups.emailGroup[0] : undefined;
    const answer = await otp.confirm(type, group, emailGroup);
    switch (answer?.outcome) {
      case 'email':
        return confirm(order, groups, 'emailGroup');
      case 'usedUp':
        navigate('landing', { screen: 'dashboard' });
        return 'stopped';
      case 'verified': {
        // Nothing may be awaited before the order is sent: `useOrderEnd` expects it right after its code.
        const uniqueId = (ordersVerifiedVersion && answer.cartUniqueId) || order.cart.uniqueId;
        const cart = { id: order.cart.id, uniqueId };
        return placeOrderItem({ ...order, cart }, origin, navigation.isFocused);
      }
      default:
        return 'stopped';
    }
  };

  const run = async (order: CartOrder, resume: () => void): Promise<OrderOutcome> => {
    const isSameVisit = sameVisitCheck();
    if (checksKyc && !(await gate.pass(resume))) return 'stopped';
    const accountId = currentAccountId();
    const filter = { ...order.filter, cartItemIds: order.items.map(({ id }) => id) };
    const groups = await fetchTransactionGroups(accountId, order.cart.id, filter);
    if (!groups.mobileGroup.length && !groups.emailGroup.length) await expectInCart(accountId, order.items);
    // If the customer has left meanwhile, nothing is ordered, even if they are back: the cart may have changed since.
    return isSameVisit() ? confirm(order, groups, 'mobileGroup') : 'stopped';
  };

  const [start, isRunning] = useAsyncLock(async (order: CartOrder, resume: () => void) => {
    useStore.getState().setCartData(null);
    const outcome = await run(order, resume).catch((error): OrderOutcome => {
      showErrorToast(error);
      return 'stopped';
    });
    setIsConfirming(false);
    return outcome;
  });
  const place = async (order: CartOrder, resume?: () => void): Promise<OrderOutcome> => {
    // Without ids, the whole cart would be ordered.
    if (!order.items.length) return 'stopped';
    return (await start(order, resume ?? (() => place(order)))) ?? 'stopped';
  };

  const isAsking = otp.open !== null || gate.advice !== null || gate.isIncomplete;
  return {
    place,
    isBusy: isRunning && !isAsking,
    isConfirming,
    otp: { ...otp, service: { ...otp.service, verify } },
    gate,
  };
}

/**
 * Fails if another phone has ordered or removed the items meanwhile, and reloads the cart. The bank has no group for
 * such orders, so the customer would otherwise be asked for a phone number that isn't missing.
 */
async function expectInCart(accountId: AccountId, items: CartOrder['items']) {
  const ids = items.map(({ id }) => id);
  if (await hasAnyItem(accountId, ids)) return;
  reloadQueries(cartPath(accountId));
  throw new RefusedError(errors.SomethingWentWrong);
}

export type OrderFlow = ReturnType<typeof useOrderFlow>;
