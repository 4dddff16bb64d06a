import { type Context, Hono } from 'hono';
import { ApiVersions } from '../../src/core/bankConfig.ts';
import { bodyOf } from '../bank.ts';
import { done } from '../briefReplies.ts';
import { stopReasons } from '../data/formOptions.ts';
import { instalmentsSoFar, PLAN_NAMES, PLAN_STATUS } from '../records/plans.ts';
import { portfolioOfCaller } from '../records/portfolio.ts';
import { refuse } from '../refusal.ts';

const { active, paused, expired, stopped } = PLAN_STATUS;

/** The plan in the call's path. Plans that have ended can't be changed. */
function planOf(c: Context) {
  const { plans, orders } = portfolioOfCaller(c);
  const plan =
    plans.find(({ id }) => id === Number(c.req.param('id'))) ?? refuse(404, 'We don’t know this plan.');
  const name = PLAN_NAMES[plan.type];
  if (plan.status === stopped || plan.status === expired) refuse(400, `This ${name} has ended.`);
  return { plan, name, orders };
}

/** Changes to plans. Everything that the app shows follows from their records. */
export const systematicPlans = new Hono()
  .put('/:accountId/:id/updateSystematicMethod', async c => {
    const { plan, name } = planOf(c);
    const { frequencyDay } = await bodyOf<{ frequencyDay: number }>(c);
    if (!(frequencyDay >= 1 && frequencyDay <= 28)) refuse(400, 'Please choose a day from 1 to 28.');
    plan.day = frequencyDay;
    return done(c, { message: `Your ${name} has another day.` });
  })
  .put(`/:accountId/:id/:status/updateSystematicMethodStatus-${ApiVersions.V1}`, async c => {
    const { plan, name, orders } = planOf(c);

    switch (Number(c.req.param('status'))) {
      case active:
        Object.assign(plan, { status: active, skips: undefined });
        return done(c, { message: `Your ${name} goes on.` });
      case paused: {
        const skips = Number(c.req.query('installmentsToSkip'));
        const { done } = instalmentsSoFar(plan, orders);
        if (!done || ![1, 2].includes(skips) || skips > plan.instalments - done)
          refuse(400, `This ${name} can’t be paused.`);
        Object.assign(plan, { status: paused, skips });
        return c.json({ message: `Your ${name} is paused for ${skips === 1 ? 'a month' : 'two months'}.` });
      }
      case stopped: {
        const { cancellationReasonCode, cancellationReasonDetail } = await bodyOf<Record<string, string>>(c);
        const reasons = stopReasons[plan.fund.registrar];
        if (!reasons.some(({ value }) => value === cancellationReasonCode))
          refuse(400, 'Please tell us why.');
        Object.assign(plan, { status: stopped, stopReason: cancellationReasonDetail });
        return c.json({ message: `Your ${name} is stopped.` });
      }
      default:
        return refuse(400, 'A plan can be paused, resumed or stopped.');
    }
  });
