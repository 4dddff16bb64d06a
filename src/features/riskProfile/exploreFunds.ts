import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { riskProfileIdOf } from '#/core/user/userData';

/** Opens the list of funds. Without a risk profile, customers choose one first. */
export function exploreFunds() {
  if (riskProfileIdOf(useStore.getState())) return pushOnce('diy_journey', { screen: 'filter' });
  pushOnce('risk_profile', {
    screen: 'select_risk_profile',
    params: { previousPageRedirect: { screen: 'filter', header: 'diy_journey' } },
  });
}
