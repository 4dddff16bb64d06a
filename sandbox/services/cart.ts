import { Hono } from 'hono';
import { bodyOf, nextId, owner, remembered } from '../bank.ts';
import { refuse } from '../refusal.ts';

const ALREADY_IN_CART = 1538;

/** An item as the app sent it, and what the bank adds. */
interface CartItem {
  id: number;
  instrumentId: number;
  goalId?: number;
  transactionTypeId?: number;
  transactionSubType?: number;
  isRebalancingItem?: boolean;
}

const cartOf = (accountId: number) =>
  remembered('cart', accountId, () => ({
    id: nextId(),
    uniqueId: `cart-${accountId}`,
    cartItems: [] as CartItem[],
  }));

/** What a read asks for: each list names the values that an item may have. */
interface ContextFilter {
  transactionTypeIds?: number[];
  transactionSubtypes?: number[];
  goalIds?: number[];
  cartItemIds?: number[];
  isRebalancingItem?: boolean;
}

const allows = (wanted: number[] | undefined, value?: number) =>
  !wanted?.length || value === undefined || wanted.includes(value);

const matches = (item: CartItem, filter: ContextFilter) =>
  allows(filter.transactionTypeIds, item.transactionTypeId) &&
  allows(filter.transactionSubtypes, item.transactionSubType) &&
  allows(filter.goalIds, item.goalId) &&
  allows(filter.cartItemIds, item.id) &&
  (filter.isRebalancingItem === undefined || filter.isRebalancingItem === Boolean(item.isRebalancingItem));

export const cart = new Hono()
  .get('/:accountId/fetchCartByAccountId', c => {
    const { accountId } = owner(c, 'accountId');
    const filter: ContextFilter = JSON.parse(c.req.query('contextFilter') ?? '{}');
    const whole = cartOf(accountId!);
    return c.json({ ...whole, cartItems: whole.cartItems.filter(item => matches(item, filter)) });
  })
  .post('/:accountId/:cartId/addToCart', async c => {
    const { accountId } = owner(c, 'accountId');
    const { cartUniqueId, cartItems } = await bodyOf<{ cartUniqueId: string; cartItems: CartItem[] }>(c);
    const whole = cartOf(accountId!);
    if (whole.id !== Number(c.req.param('cartId')) || whole.uniqueId !== cartUniqueId) {
      refuse(400, 'Your cart has changed. Please try again.');
    }
    const isThere = ({ instrumentId }: CartItem) =>
      whole.cartItems.some(item => item.instrumentId === instrumentId);
    if (cartItems.some(isThere)) {
      refuse(412, 'This scheme is already in your investment cart.', { systemcode: ALREADY_IN_CART });
    }
    const added = cartItems.map(item => ({ ...item, id: nextId() }));
    whole.cartItems.push(...added);
    return c.json({ ...whole, cartItems: added });
  });
