import { useDashboardTmv } from '#/bank/portfolio/queries';
import { useStore } from '#/core/store';
import { getAccountID } from '#/core/user/account';

/** Whether the customer has any holdings with this bank. Undefined while that isn't known. */
export function useIsInvestor() {
  const user = useStore(state => state.user);
  const wasAtSignIn = useStore(state => state.marketValue) === true;
  const { dashboardTmv, ...load } = useDashboardTmv(user?.id, getAccountID(user), !wasAtSignIn);
  const isInvestor = wasAtSignIn || (dashboardTmv && (dashboardTmv.data.totalTMV ?? 0) > 0);
  return { isInvestor, load };
}
