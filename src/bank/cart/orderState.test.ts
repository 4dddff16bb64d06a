import { useStore } from '#/core/store';
import { markUnconfirmed } from './orderState';

test('an order that was abandoned stays known when the next one is abandoned', () => {
  markUnconfirmed([1]);
  markUnconfirmed([2]);
  expect(useStore.getState().unconfirmedOrders).toEqual([1, 2]);
});
