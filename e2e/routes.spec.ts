import { ROUTE_NAMES } from '../src/app/routeMap';
import { expect, test } from './phone';

const deposit = { serviceProviderAccountId: '101501', instrumentBOSCode: 'FD_C', instrumentName: 'FD' };

const goal = { id: 101002, type: 3, name: 'Dream Home' };

const rebalancing = { rebalancingProcessSuccess: true, rebalancingTransactions: [] };

/** The parameters that some routes require. */
const params: Partial<Record<(typeof ROUTE_NAMES)[number], object>> = {
  dashboard_goals: { screen: 'edit_goals', params: { item: { id: 1, name: 'Dream Home' } } },
  dematAccountDetails: { dematData: {} },
  fund_details: { instrumentId: 1001 },
  otp_verification: {
    params: {
      order: { items: [] },
      origin: {},
      groups: { mobileGroup: [], emailGroup: [] },
      type: 'mobileGroup',
    },
  },
  otp_confirmation: { params: {} },
  align_your_portfolio: { goalItem: goal, rebalancing },
  goal_detail: { item: goal },
  holding_details: { instrumentId: 1002 },
  map_holding_goal: { holding: { instrumentId: 1002 }, selectedGoal: { id: 101001 } },
  rebalance_additional_investment: { goalItem: goal },
  rebalancing_pending: { goalItem: goal },
  rebalancing_required_details: { goalItem: goal },
  rebalancing_transactions: { goalItem: goal, rebalancing },
  recurring_deposit: { depositDetails: deposit },
  review: { depositDetails: deposit, verifiedData: {} },
  success_screen: { verifiedData: {}, instrumentName: 'FD' },
  sell_journey: { screen: 'sell', params: { productData: { instrumentId: 1002 } } },
  sip_amount_add_to_cart: {
    instrumentId: 1001,
    selectedItem: { instrumentId: 1001 },
    index: 1,
    cartType: 'diy',
  },
  stp_journey: { screen: 'stp', params: { holding: { instrumentId: 1002 } } },
  switch_journey: { screen: 'stp_switch', params: { holding: { instrumentId: 1002 } } },
  swp_journey: { screen: 'swp', params: { holding: { instrumentId: 1002 } } },
  update_nominee: { params: { nomineeItems: [], allMFNomineeList: [] } },
};

const signInRoutes = ['splash', 'signInMpin'];
const routes = ROUTE_NAMES.filter(route => !signInRoutes.includes(route));
const ROUTES_PER_SIGN_IN = 12;

for (let first = 0; first < routes.length; first += ROUTES_PER_SIGN_IN) {
  const some = routes.slice(first, first + ROUTES_PER_SIGN_IN);
  test(`${some[0]} to ${some.at(-1)} open without an error`, async ({ phone }) => {
    await phone.signIn('FULL');
    for (const name of some) {
      await phone.device('open', name, params[name]);
      await expect.poll(() => phone.currentRoute(), name).toContain(name);
      expect(phone.errors, name).toEqual([]);
    }
  });
}
