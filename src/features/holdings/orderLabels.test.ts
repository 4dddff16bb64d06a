import { switchInTranscationId } from '#/core/constants';
import { orderLabels } from './orderLabels';

test.each([
  [1, 1, 1, 'common.buy', 'common.lump_sum'],
  [75, 2, 1, 'common.buy', 'common.sip'],
  [3, 2, 2, 'common.sell', 'swp.swp'],
  // Both sides of a switch, and of a transfer.
  [10, 1, 2, 'common.sell', 'switch.switch'],
  [switchInTranscationId, 1, 1, 'common.buy', 'switch.switch'],
  [switchInTranscationId, 2, 1, 'common.buy', 'stp.stp'],
  [5, 1, 1, 'common.buy', 'Bonus'],
  [9, 1, 1, 'transaction.idcw', 'Reinvestment'],
  [80, 1, 2, 'common.sell', 'Transmission - OUT'],
])('type %d, sub-type %d, side %d: %s, %s', (transactionTypeId, transactionSubType, side, effect, kind) => {
  const order = { transactionTypeId, transactionSubType, holdingCalculationBuySellType: side };
  const labels = orderLabels(order);
  expect([labels.effect, labels.kind ?? labels.note]).toEqual([effect, kind]);
});
