import banksDiscovery from '#/assets/animations/banksDiscovery.json';
import dematDiscovery from '#/assets/animations/dematDiscovery.json';
import type { Flow } from '../settings/constants';

/** The animations that play during a search for accounts. */
export const LottieAnimation = { banksDiscovery, dematDiscovery };

/** The properties of `Loading` during a search. */
export const searchPage = (flow: Flow | '' | undefined, translate: (key: string) => string) => ({
  lottie: LottieAnimation[flow === 'EQUITY' ? 'dematDiscovery' : 'banksDiscovery'],
  multiDescription: true,
  descriptionArr: [
    'creatingSecureConnection',
    'trustedByManyCitizens',
    flow === 'EQUITY' ? 'findDematAcc' : 'findBankAcc',
  ].map(translate),
});
