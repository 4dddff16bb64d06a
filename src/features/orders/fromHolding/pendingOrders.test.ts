import { pendingTotal } from './pendingOrders';

const amount = (totalAmount: number) => ({ totalAmount });
const units = (quantity: number, pricePerUnit?: number) => ({ quantity, pricePerUnit });
/** An order for everything. */
const all = { pricePerUnit: 100 };

test.each([
  [[amount(500), units(2.5, 100)], 750],
  [[amount(500), units(2.5, 100), all], 300],
  [[amount(500), units(2.5, 100), all, amount(50)], 350],
  [[amount(100.5)], 101],
  [[amount(500), units(2.5)], 0],
  [[], 0],
])('orders under way %j: ₹%d', (orders, total) => {
  expect(pendingTotal(orders, { sellableQuantity: 3 })).toBe(total);
});
