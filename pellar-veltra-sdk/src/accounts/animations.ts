import banksDiscovery from '#/assets/animations/banksDiscovery.json';
import dematDiscovery from '#/assets/animations/dematDiscovery.json';
import type { Flow } from '../settings/constants';

/** What moves while accounts are looked for. */
export const LottieAnimation = { banksDiscovery, dematDiscovery };

/** The waiting page of a search, for `Loading`. */
export const searchPage = (flow: Flow | '' | undefined, translate: (key: string) => string) => ({
  lottie: LottieAnimation[flow === 'EQUITY' ? 'dematDiscovery' : 'banksDiscovery'],
  multiDescription: true,
  descriptionArr: [
    'creatingSecureConnection',
    'trustedByManyCitizens',
    flow === 'EQUITY' ? 'findDematAcc' : 'findBankAcc',
  ].map(translate),
});
