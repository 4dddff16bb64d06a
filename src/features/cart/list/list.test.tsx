import { screen } from '@testing-library/react-native';
import type { CartItem } from '#/bank/cart/types';
import { sipCalculateNextDate } from '#/bank/plans/planDates';
import { cutoff_time_exceeded } from '#/core/constants';
import { useStore } from '#/core/store';
import { show } from '#/testing/phone';
import { CustomCartList } from './CustomCartList';

const lumpsum = { id: 1, instrumentId: 11, transactionSubType: 1, transactionTypeId: 1, totalAmount: 5000 };
const sip = {
  ...lumpsum,
  id: 2,
  instrumentId: 12,
  transactionSubType: 2,
  frequencyDay: 22,
  startDateForSip: '2039-01-22T00:00:00+05:30',
  transactionCount: 0,
  endDateForSip: '2040-01-22T00:00:00+05:30',
};
const nothing = () => {};
const list = (items: CartItem[], isFlowFrom: 'sip' | 'lumpsum' = 'sip', isDiyFlow = false) =>
  show(
    <CustomCartList
      list={items}
      isFlowFrom={isFlowFrom}
      handleShowDetails={nothing}
      handleChecked={nothing}
      handleEdit={nothing}
      deleteFund={nothing}
      header="Orders"
      amount={1}
      showDetails
      isDiyFlow={isDiyFlow}
    />,
  );

test.each<[string, Partial<CartItem>, string[]]>([
  ['an order in rupees', {}, ['Lump sum Amount', '₹5,000', 'Folio New']],
  ['an order in units', { totalAmount: undefined, quantity: 12.34567 }, ['Units', '12.345']],
  ['an order without either', { totalAmount: 0 }, ['Lump sum Amount', '-']],
  [
    'an order whose fund is only named outside of its record',
    { instrument: { fullName: '' }, instrumentFullName: 'Harbour Liquid' },
    ['Harbour Liquid'],
  ],
  [
    'an order for a folio',
    { serviceProviderAccount: { accountNumber: '91/2' }, folioNumber: '7' },
    ['Folio 91/2'],
  ],
  [
    'an order whose folio number is empty',
    { serviceProviderAccount: { accountNumber: '' }, folioNumber: '' },
    ['Folio New'],
  ],
  ['a SIP with an end', sip, ['SIP Amount', '22nd', '12', '1st SIP will be debited on 22nd Jan']],
  [
    'a SIP whose first day has passed',
    { ...sip, frequencyDay: 5, startDateForSip: '2026-01-05T00:00:00+05:30' },
    [`1st SIP will be debited on 5th ${sipCalculateNextDate(5).format('MMM')}`],
  ],
  [
    'an order that the bank refuses',
    { validationMessage: 'Closed for now' },
    ['Order Placing Failed', 'Closed for now'],
  ],
])('%s', async (_, order, texts) => {
  await list([{ ...lumpsum, ...order }]);
  for (const text of texts) expect(await screen.findByText(text)).toBeOnTheScreen();
});

test('a SIP whose number of instalments isn’t known doesn’t claim to have none', async () => {
  await list([{ ...sip, endDateForSip: undefined }], 'sip', true);
  expect(screen.getByText('Instalments')).toBeOnTheScreen();
  expect(screen.queryByText('0')).toBeNull();
});

test('SIPs that the bank moved are marked; lump sums in the same scheme are not', async () => {
  const validationMessage = cutoff_time_exceeded;
  useStore.setState({
    addDateAndId: [
      // For a lump sum in the SIP's scheme.
      { instrumentId: sip.instrumentId, validationMessage: '' },
      ...[sip, lumpsum].map(({ instrumentId }) => ({ instrumentId, validationMessage })),
    ],
  });
  const { unmount } = await list([sip, lumpsum]);
  expect(await screen.findAllByText('SIP Date Updated')).toHaveLength(1);
  expect(screen.getByText(/crossed cutoff time for 2 schemes/)).toBeOnTheScreen();
  await unmount();
  await list([lumpsum], 'lumpsum');
  expect(screen.queryByText(/crossed cutoff time/)).toBeNull();
});
