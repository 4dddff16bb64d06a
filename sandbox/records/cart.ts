import dayjs from 'dayjs';
import type { NewCartItem } from '#/bank/cart/types';
import { nextId, serviceState } from '../bank.ts';
import { ORDER_CODES } from '../codes.ts';
import type { Customer } from '../customers.ts';
import { depositOffers } from '../data/depositOffers.ts';
import { fundByName } from '../data/funds.ts';
import { holdingsOf, perFolio } from './holdings.ts';
import { portfolioOf } from './portfolio.ts';
import { isOffer, schemeById } from './schemes.ts';
import { sellableUnits } from './sellable.ts';

const { normal, systematic } = ORDER_CODES.TRANSACTIONSUBTYPE;
const { fresh, additional } = ORDER_CODES.BSEPURCHASETYPE;

/** An item in the app's format, with the bank's own fields. */
export interface StoredItem extends NewCartItem {
  id: number;
  isRebalancingItem?: boolean;
  isStopSip?: boolean;
  isHeldAway?: boolean;
  folioNumber?: string;
  /** Its first try came after the cut-off time, so it was moved to a later date. */
  wasPostponed?: boolean;
}

export const cartOf = ({ id, accountId }: Customer) =>
  serviceState('cart', accountId!, () => ({
    id: nextId(),
    uniqueId: `cart-${nextId()}`,
    cartItems: (portfolioOf(id).inCart ?? []).map((item): StoredItem => ({ ...item, id: nextId() })),
  }));

/**
 * Each change gives the cart a new `uniqueId` (optimistic locking). So customers can't change a version that they
 * haven't seen.
 */
export function changeCart(customer: Customer, cartItems: StoredItem[]) {
  const cart = cartOf(customer);
  cart.cartItems = cartItems;
  cart.uniqueId = `cart-${nextId()}`;
}

interface Purchase {
  fund: string;
  amount: number;
  /** The day of the month. With it, the order is a SIP. */
  day?: number;
  /** Without it, the order isn't for any goal. */
  goalId?: number;
}

/** Puts purchases into the cart, like the app's form. They go into the folio that has the fund. */
export function putIntoCart(customer: Customer, orders: Purchase[]) {
  const nextDateOn = (day: number) =>
    dayjs()
      .date(day)
      .add(day <= dayjs().date() ? 1 : 0, 'month');
  const { goals, orders: placed } = portfolioOf(customer.id);
  const added = orders.map(({ fund, amount, day, goalId = goals[0].id }): StoredItem => {
    const { id: instrumentId } = fundByName(fund);
    const earlierOrder = placed.find(order => order.fund.id === instrumentId && order.folio);
    const sip = day && {
      frequency: ORDER_CODES.SYSTEMATICMETHODFREQUENCY.monthly,
      frequencyDay: day,
      startDateForSip: nextDateOn(day).toISOString(),
      transactionCount: 60,
    };
    return {
      id: nextId(),
      instrumentId,
      goalId,
      serviceProviderAccountId: earlierOrder?.folio?.id,
      lineNumber: 0,
      modeOfTransaction: ORDER_CODES.MODEOFTRANSACTION.buy,
      transactionTypeId: earlierOrder ? additional : fresh,
      transactionSubType: day ? systematic : normal,
      totalAmount: amount,
      ...sip,
    };
  });
  changeCart(customer, [...cartOf(customer).cartItems, ...added]);
  return added;
}

/** How many units are available for an item that sells or switches. */
export function unitsFor({ id }: Customer, { instrumentId, serviceProviderAccountId, goalId }: StoredItem) {
  const { orders } = portfolioOf(id);
  const matchingHoldings = holdingsOf(orders).filter(
    ({ fund, folio, goalId: ofGoal }) =>
      fund.id === instrumentId && folio.id === serviceProviderAccountId && (!goalId || ofGoal === goalId),
  );
  return perFolio(matchingHoldings).reduce(
    (total, holding) => total + sellableUnits(holding, orders, goalId),
    0,
  );
}

/** An item in the bank's format. */
export function describedItem(customer: Customer, item: StoredItem) {
  const { goals, orders } = portfolioOf(customer.id);
  const fund =
    schemeById(item.instrumentId) ?? orders.find(order => order.fund.id === item.instrumentId)?.fund;
  const goal = goals.find(({ id }) => id === item.goalId);
  const folio = orders.find(order => order.folio?.id === item.serviceProviderAccountId)?.folio;
  return {
    ...item,
    instrumentBosCode: depositOffers.find(({ instrumentId }) => instrumentId === item.instrumentId)?.code,
    cartId: cartOf(customer).id,
    goal: goal && { type: goal.type, endDate: goal.endDate },
    ...(folio && { folioNumber: folio.number, serviceProviderAccount: { accountNumber: folio.number } }),
    ...(fund && {
      instrumentName: fund.name,
      instrumentFullName: fund.fullName,
      instrumentIsNfo: isOffer(fund),
      instrument: {
        id: fund.id,
        name: fund.name,
        fullName: fund.fullName,
        serviceProviderId: fund.house.id,
        recommendationType: fund.recommendation,
        isRecommended: fund.recommendation === 1,
      },
    }),
    ...(item.quantity && { sellableQuantity: unitsFor(customer, item) }),
    ...(item.transactionSubType === systematic && { isStopSip: item.isStopSip ?? false }),
  };
}

/** The filter for reading the cart. Each list has the allowed values, and an empty one allows all. */
interface ContextFilter {
  productIds?: number[];
  transactionTypeIds?: number[];
  transactionSubtypes?: number[];
  goalIds?: number[];
  goalTypeIds?: number[];
  instrumentBosCode?: string | string[];
  cartItemIds?: number[];
  isModelPortfolio?: boolean;
  isRebalancingItem?: boolean;
}

const MUTUAL_FUNDS = 5;
const allows = <T>(wanted: T[] | undefined, value?: T) =>
  !wanted?.length || value === undefined || wanted.includes(value);

export function itemsOf(customer: Customer, filter: ContextFilter) {
  const { isModelPortfolio, isRebalancingItem, instrumentBosCode } = filter;
  const codes =
    typeof instrumentBosCode === 'string' ? [instrumentBosCode].filter(Boolean) : instrumentBosCode;
  return cartOf(customer)
    .cartItems.map(item => describedItem(customer, item))
    .filter(
      item =>
        allows(filter.productIds, item.productId ?? MUTUAL_FUNDS) &&
        allows(filter.transactionTypeIds, item.transactionTypeId) &&
        allows(filter.transactionSubtypes, item.transactionSubType) &&
        allows(filter.goalIds, item.goalId) &&
        allows(filter.goalTypeIds, item.goal?.type) &&
        allows(codes, item.instrumentBosCode) &&
        allows(filter.cartItemIds, item.id) &&
        (isModelPortfolio === undefined || isModelPortfolio === Boolean(item.isModelPortfolio)) &&
        (isRebalancingItem === undefined || isRebalancingItem === Boolean(item.isRebalancingItem)),
    );
}
