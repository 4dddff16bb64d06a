import { navigate } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';

/** Opens the list of funds. Without a risk profile, customers choose one first. */
export function exploreFunds() {
  if (useStore.getState().savedRiskProfile?.id) return navigate('diy_journey', { screen: 'filter' });
  navigate('risk_profile', {
    screen: 'select_risk_profile',
    params: { previousPageRedirect: { screen: 'filter', header: 'diy_journey' } },
  });
}
