import { addToCart, fetchCart, removeCartItems } from '#/bank/cart/api';
import type { NewCartItem } from '#/bank/cart/types';
import { currentAccountId, PRODUCT } from '#/core/account';
import { errors, Refusal } from '#/core/errors';
import type { RebalancingTransaction } from './plan';

export const SECTIONS = {
  startSip: { sipLumpsum: 'SIP', buySell: 'Start SIP' },
  stopSip: { sipLumpsum: 'SIP', buySell: 'Stop SIP' },
  sell: { sipLumpsum: 'Lumpsum', buySell: 'Sell' },
  buy: { sipLumpsum: 'Lumpsum', buySell: 'Buy' },
} as const;
export type Section = keyof typeof SECTIONS;

/** A proposed order, and whether the customer wants it. */
export type Proposal = RebalancingTransaction & { place: number; isSelected: boolean };

export const inSection = (proposals: Proposal[], section: Section) =>
  proposals.filter(
    ({ sipLumpsum, buySell }) =>
      sipLumpsum === SECTIONS[section].sipLumpsum && buySell === SECTIONS[section].buySell,
  );

/** The orders that are ticked together: a SIP of a scheme ends where a new one of it begins. */
export const ofSameScheme = (proposals: Proposal[], proposal: Proposal) =>
  proposals.filter(
    ({ sipLumpsum, instrumentId, cartId }) =>
      sipLumpsum === proposal.sipLumpsum &&
      instrumentId === proposal.instrumentId &&
      (sipLumpsum !== 'SIP' || cartId === proposal.cartId),
  );

/** An order as the cart takes it: in units where the bank has counted them. */
function cartItemOf({ place, ...proposal }: Proposal): NewCartItem {
  const { totalAmount, ...item } = { ...proposal, bucketInvestment: true };
  return (
    item.processUnits ? { ...item, quantity: item.processUnits } : { ...item, totalAmount }
  ) as NewCartItem;
}

/** Puts the orders into the cart in place of what an earlier try has left there. */
export async function addToCartRebalancing(goalId: number, proposals: Proposal[]) {
  const own = proposals.filter(({ isSelected, isHeldAway }) => isSelected && !isHeldAway);
  // Only who holds a fund can sell it.
  if (!own.length) throw new Refusal('common.held_away_schemes');
  const accountId = currentAccountId();
  const ofGoal = { productIds: [PRODUCT.mutualFunds], goalIds: [goalId] };
  const [cart, sales] = await Promise.all([
    fetchCart(accountId, { ...ofGoal, transactionTypeIds: [1, 2, 3, 4], isRebalancingItem: true }),
    // The cart that opens next would offer these too. They were given up: other sales are ordered at once.
    fetchCart(accountId, { ...ofGoal, transactionTypeIds: [3, 4] }),
  ]);
  const old = [...cart.cartItems, ...sales.cartItems].map(({ id }) => id);
  const cartUniqueId = old.length ? await removeCartItems(cart, accountId, old) : cart.uniqueId;
  const { cartItems } = await addToCart(cart.id, accountId, {
    cartUniqueId,
    cartItems: own.map(cartItemOf),
    isBucketInvestment: true,
    appUserId: Number(accountId),
  });
  if (!cartItems.length) throw new Refusal(errors.SomethingWentWrong);
}
