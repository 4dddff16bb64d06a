import type { ScreenName } from '#/core/navigation/routes';

/**
 * The next step of the sign-up, by the customer's status and its name in `APPUSERSTATUS`. For some of them, `nextStep`
 * decides first. "BlockCustomer" isn't a screen.
 */
const STAGES = {
  1: 'signUp',
  2: 'EmailIdAndPan', // NTBUser
  3: 'pan', // registrationInitiated
  4: 'pan',
  5: 'BlockCustomer', // advisoryUser
  6: 'BlockCustomer',
  7: 'setPin', // KERVOVerified
  8: 'ChooseAccount', // mpinSet
  9: 'professinalDetails', // bankAccountIsReady
  10: 'declaration', // FATCAReady
  11: 'details_review', // nomineeCompleted
  12: 'details_review', // investmentAccountReady
  13: 'SuccessfulScreen', // userRegistered
  17: 'BlockCustomer',
  26: 'nomineeDetails', // nomineeStep
  27: 'BlockCustomer',
} satisfies Record<number, ScreenName<'auth'> | 'BlockCustomer'>;

type Stage = (typeof STAGES)[keyof typeof STAGES];

/** The status of a customer who is at this step. */
export const statusAt = (screen?: string) =>
  Number(Object.keys(STAGES).find(status => onBoardingStage(Number(status)) === screen)) || undefined;

export const onBoardingStage = (status?: number): Stage | undefined =>
  (STAGES as Record<number, Stage>)[status ?? 0];
