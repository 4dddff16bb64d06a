import { useStore } from '#/core/store';
import { bank } from '../../../sandbox/bank';
import { depositOffers } from '../../../sandbox/data/depositOffers';
import { changeCart, putIntoCart } from '../../../sandbox/records/cart';
import { open } from '../phone';
import { tryBadAnswers } from './tryBadAnswers';

/** The customer FULL, if they are signed in. */
const fullCustomer = () =>
  bank.customers.find(({ key, id }) => key === 'FULL' && id === useStore.getState().user?.id);

const filledCart = (screen: 'investment_cart_list' | 'investment') => () => {
  const owner = fullCustomer();
  if (owner) putIntoCart(owner, [{ fund: 'Bluechip', amount: 5000, day: 5 }]);
  return open('diy_journey', { screen });
};

const DEPOSIT = {
  id: 77,
  instrumentId: depositOffers[0].instrumentId,
  productId: 3,
  transactionTypeId: 73,
  totalAmount: 5000,
  config: {
    simulation: {
      finalInterest: { instrumentId: depositOffers[0].instrumentId, interestRate: 7.5, maturityAmount: 6210 },
    },
    user: { tenure: { year: 2, month: 11, day: 0 }, nominee: {} },
  },
};

tryBadAnswers({
  'the funds': () => open('diy_journey', { screen: 'filter' }),
  'new funds': () => open('diy_journey', { screen: 'nfo_tabs' }),
  'a fund': () => open('fund_details', { instrumentId: 1002 }),
  'the cart': filledCart('investment_cart_list'),
  'the cart of a goal': filledCart('investment'),
  deposits: () => open('deposit'),
  'the booking of a deposit': () => open('fd_journey'),
  'a deposit': () =>
    open('recurring_deposit', {
      depositDetails: { serviceProviderAccountId: '101501', instrumentBOSCode: 'FD_C', instrumentName: 'FD' },
    }),
  'the review of a deposit': () => {
    const owner = fullCustomer();
    if (owner) changeCart(owner, [DEPOSIT] as never);
    return open('fd_journey', { screen: 'review_order' });
  },
  'the goals of a holding': () =>
    open('sell_journey', {
      screen: 'select_goal',
      params: { holding: { instrumentId: 1002, serviceProviderAccountNumber: '9797291/13' } },
    }),
  'the purchase of a fund': () =>
    open('sip_amount_add_to_cart', {
      instrumentId: 1001,
      selectedItem: { instrumentId: 1001 },
      index: 1,
      cartType: 'diy',
    }),
  'the sale of a holding': () =>
    open('sell_journey', { screen: 'sell', params: { productData: { instrumentId: 1002 } } }),
  'the review of a sale': () =>
    open('sell_journey', {
      screen: 'review_sell',
      params: {
        fromInstrument: { instrumentId: 1002, serviceProviderAccountId: 101302, goalId: 101002, goalType: 3 },
        fromInsDetails: 'Aravalli Flexi Cap Fund',
        folio: '9797291/13',
        amount: '1000',
        unit: '',
        isAllUnitsChecked: false,
        activeBtnIndex: 0,
      },
    }),
  'the change of an order': () =>
    open('diy_journey', {
      screen: 'editPortfolio',
      params: { editData: { id: 1, instrumentId: 1001, transactionSubType: 2, totalAmount: 5000 } },
    }),
});
