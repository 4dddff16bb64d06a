import type { SystematicPlan } from '#/bank/plans/types';
import { signIn } from '#/testing/phone';
import { seededCustomer } from '../../../../sandbox/bank';
import { portfolioOf } from '../../../../sandbox/records/portfolio';
import { modifySystematicMethod } from './changePlan';

test('a plan moves to another day, if the bank agrees', async () => {
  await signIn('FULL');
  const plan = portfolioOf(seededCustomer('FULL').id).plans.find(({ status }) => status === 2)!;
  await modifySystematicMethod({ systematicMethodId: plan.id } as SystematicPlan, 17);
  await modifySystematicMethod({ systematicMethodId: plan.id } as SystematicPlan, 31);
  expect(plan.day).toBe(17);
});
