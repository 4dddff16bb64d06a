import dayjs from 'dayjs';
import { outsideBroker } from '../../src/core/bankConfig.ts';
import { nextId } from '../bank.ts';
import { fundByName } from '../data/funds.ts';
import { heldNow } from './holdings.ts';
import { carriedOut, ORDER_STATUS, ORDER_TYPE } from './orders.ts';
import { portfolioOf } from './portfolio.ts';

/** Holdings elsewhere that the bank knows about. */
export const heldOutside = (userId: number) =>
  heldNow(portfolioOf(userId).orders).filter(({ folio }) => folio.brokerType === outsideBroker);

/** The funds in a registrar's statement, with their cost. */
const STATEMENT = { ELSS: 30_000, 'Balanced Advantage': 45_000 };

/** Imports these funds. */
export function importStatementFunds(userId: number) {
  const { orders, goals } = portfolioOf(userId);
  for (const [name, amount] of Object.entries(STATEMENT)) {
    const id = nextId();
    const bought = carriedOut({
      type: ORDER_TYPE.purchase,
      status: ORDER_STATUS.successful,
      fund: fundByName(name),
      goalId: goals[0].id,
      folio: { id, number: `${id * 97}/21`, brokerType: outsideBroker },
      placedAt: dayjs().subtract(20, 'month').format('YYYY-MM-DDTHH:mm:ss'),
      amount,
    });
    orders.push({ ...bought, id: nextId() });
  }
}
