import { ROUTE_NAMES } from '../src/app/routeMap';
import type { RouteName, RouteParams } from '../src/core/navigation/routes';

const deposit = { serviceProviderAccountId: '101501', instrumentBOSCode: 'FD_C', instrumentName: 'FD' };

const goal = { id: 101002, type: 3, name: 'Dream Home' };

const rebalancing = { rebalancingProcessSuccess: true, rebalancingTransactions: [] };

/** The routes that can't open without parameters. */
type RouteWithParams = { [Route in RouteName]: object extends RouteParams<Route> ? never : Route }[RouteName];

/** The parameters that some routes require. The compiler can't tell whether the first screen inside a route does. */
export const ROUTE_PARAMS: Record<RouteWithParams, object> & Partial<Record<RouteName, object>> = {
  dashboard_goals: { screen: 'edit_goals', params: { item: { id: 1, name: 'Dream Home' } } },
  dematAccountDetails: { dematData: { dpId: 'IN300513', dematAcctNum: '10147120' } },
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

/** All routes that a signed-in customer can open, in groups for one sign-in each. */
export const ROUTE_GROUPS = Array.from(
  { length: Math.ceil(routes.length / ROUTES_PER_SIGN_IN) },
  (_, group) => routes.slice(group * ROUTES_PER_SIGN_IN, (group + 1) * ROUTES_PER_SIGN_IN),
);
