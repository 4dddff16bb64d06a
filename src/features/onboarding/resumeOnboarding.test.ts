import { appUserStatusStages } from '#/core/constants';
import type { AppUser } from '#/core/types';
import { APPUSERSTATUS as STATUSES } from '../../../sandbox/codes';
import { nextStep } from './resumeOnboarding';
import { onBoardingStage } from './stages';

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

// Without a step, the customer can't continue. Without a progress, they aren't told when the bank sends them back.
test('each status of the sign-up has its step in `STAGES`, and its progress in `appUserStatusStages`', () => {
  const { advisoryUser: _, ...statuses } = STATUSES;
  const isComplete = (status: number) => onBoardingStage(status) && appUserStatusStages[status];
  expect(Object.entries(statuses).filter(([, status]) => !isComplete(status))).toEqual([]);
});
