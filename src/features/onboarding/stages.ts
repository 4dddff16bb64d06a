import type { ScreenName } from '#/core/navigation/routes';

/** The next step of the sign-up, by the customer's status. "BlockCustomer" isn't a screen. */
const STAGES = {
  1: 'signUp',
  2: 'EmailIdAndPan',
  3: 'pan',
  4: 'pan',
  5: 'BlockCustomer',
  6: 'BlockCustomer',
  7: 'setPin',
  8: 'ChooseAccount',
  9: 'professinalDetails',
  10: 'declaration',
  11: 'details_review',
  12: 'details_review',
  13: 'SuccessfulScreen',
  17: 'BlockCustomer',
  26: 'nomineeDetails',
  27: 'BlockCustomer',
} satisfies Record<number, ScreenName<'auth'> | 'BlockCustomer'>;

type Stage = (typeof STAGES)[keyof typeof STAGES];

/** The status of a customer who is at this step. */
export const statusAt = (screen?: string) =>
  Number(Object.keys(STAGES).find(status => onBoardingStage(Number(status)) === screen)) || undefined;

export const onBoardingStage = (status?: number): Stage | undefined =>
  (STAGES as Record<number, Stage>)[status ?? 0];
