import type { AppUser } from '#/core/types';
import { nextStep } from './resumeOnboarding';

const codes = { NTBUser: 2, registrationInitiated: 3, KERVOVerified: 7, investmentAccountReady: 12 };
const APPUSERSTATUS = Object.fromEntries(Object.entries(codes).map(([name, value]) => [name, { value }]));

test.each<[string, Partial<AppUser>, string | undefined]>([
  ['has only begun', { appUserStatus: 3 }, 'pan'],
  ['may not continue', { appUserStatus: 17 }, 'pan'],
  ['has proved who they are', { appUserStatus: 7 }, 'setPin'],
  ['has an MPIN too', { appUserStatus: 7, mpinSetup: true }, 'ChooseAccount'],
  ['has an account, and the KYC to do', { appUserStatus: 12 }, 'etb_redirection'],
  ['is new to the bank', { appUserStatus: 2 }, 'EmailIdAndPan'],
  ['is new, with an MPIN', { appUserStatus: 2, mpinSetup: true }, 'ntb_redirection'],
  [
    'is new, and has given the PAN',
    { appUserStatus: 2, investorDetails: { panCardNumber: 'ABCPR1234F' } },
    'setPin',
  ],
  ['has no status', {}, 'signUp'],
  ['has a status that isn’t set yet', { appUserStatus: 0 }, 'signUp'],
  ['has an unknown status', { appUserStatus: 99 }, undefined],
])('a customer who %s continues at the right step', (_, user, screen) => {
  expect(nextStep({ id: 1, ...user }, { APPUSERSTATUS })?.screen).toBe(screen);
});
