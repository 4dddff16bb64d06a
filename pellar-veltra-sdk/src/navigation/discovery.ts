import { Config } from '../settings/config';
import { Depository, DepositoryTest, type Flow } from '../settings/constants';
import type { Settings } from '../state/SdkContext';
import { Navigation } from './Navigation';
import routes from './routes';

/** Opens the search for bank accounts: at all top banks at once, or at one that the customer chooses. */
export const gotoCASA = (topBankDiscovery = false, topBanks: string[] = []) =>
  Navigation.resetStack(
    topBankDiscovery && topBanks.length ? routes.TOP_BANKS_DISCOVERY : routes.DISCOVERY_SCREEN,
  );

/** Opens the search for accounts of this kind. */
export function navigateOnAccountType(flow: Flow | '' | undefined, { features, topBanks }: Settings) {
  if (flow === 'CASA') gotoCASA(features?.topBankDiscovery, topBanks);
  if (flow !== 'EQUITY') return;
  const fipIds = Object.values(Config.environment === 'PROD' ? Depository : DepositoryTest);
  Navigation.resetStack(routes.ASSET_DISCOVERY, { params: { flow, fipIds } });
}
