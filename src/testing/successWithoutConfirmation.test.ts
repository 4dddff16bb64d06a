import { confirmCartForDeposits } from '#/bank/cart/api';
import { updateGoal } from '#/bank/goals/api';
import { createNomineeDetails } from '#/bank/nominees/api';
import { liquidate } from '#/features/deposits/withdrawal/api';
import { mapSipToGoal, transferAmountBetweenGoals } from '#/features/goals/mapping/api';
import { verifyOTPForTwoFATransaction } from '#/features/otp/api';
import { changePlan } from '#/features/systematicPlans/details/changePlan';
import { callsTo, fault, signIn } from './phone';

const goal = { name: 'Villa', startDate: '', targetAmount: 500_000, expectedCorpus: 500_000 };
const transfer = { toGoalId: 1, initialAmountInFromGoal: 5000, transferAmount: 5000 };
const cart = { id: 1, uniqueId: 'a' };
const referral = { rmReferralCode: '', branchCode: '' };

test.each<[string, string, () => Promise<unknown>]>([
  ['a new nominee', 'createNominee', () => createNomineeDetails({ nomineePercentage: 100 })],
  ['a changed goal', 'updateGoalForAccount', () => updateGoal(5001, 101002, goal)],
  ['a moved holding', 'transferAmountBetweenGoals', () => transferAmountBetweenGoals(5001, transfer)],
  ['a SIP that was moved to another goal', 'mapSIPtoGoal', () => mapSipToGoal(5001, { toGoalId: 1 })],
  ['a booked deposit', 'confirmCartForDeposits', () => confirmCartForDeposits(cart, 5001, [1], referral)],
  ['a broken deposit', 'liquidateTd', () => liquidate(5001, { serviceProviderAccountId: '1' })],
  ['a correct code', 'verifyOTPFor2FATransaction', () => verifyOTPForTwoFATransaction('123456', 'a')],
])('%s counts as done, even if the bank’s reply is empty', async (_, path, change) => {
  await signIn('FULL');
  fault(path, 200, { body: null });
  await change();
  expect(callsTo(path)).toHaveLength(1);
});

test('a plan whose id is a string can be paused', async () => {
  await signIn('FULL');
  fault('updateSystematicMethodStatus', 200, { body: null });
  await changePlan({ systematicMethodId: 'SM-12' }, { status: 3, installmentsToSkip: 1 });
  expect(callsTo('/SM-12/3/updateSystematicMethodStatus')).toHaveLength(1);
});
