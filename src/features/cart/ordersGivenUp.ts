import { useStore } from '#/core/store';

/** These are no longer in the cart: confirmed, or taken out. */
export function forgetOrders(ids: number[]) {
  const { ordersGivenUp, setOrdersGivenUp } = useStore.getState();
  setOrdersGivenUp(ordersGivenUp.filter(id => !ids.includes(id)));
}
