import { SystematicPlan } from '#/bank/plans/types';
import { contextFilterOf } from '#/bank/portfolio/api';
import { after, withTimeout } from '#/core/clock';
import { ApiVersions, FUND_STATUS_TYPE } from '#/core/constants';
import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { expectDone, parseResponse } from '#/core/http/parseResponse';
import { showChangeFailure } from '#/core/http/showChangeFailure';
import { verifyRefusal } from '#/core/http/verifyRefusal';
import { appI18n } from '#/core/i18n/i18n';
import { pageSchema } from '#/core/query/pagedQuery';
import { reloadReports } from '#/core/query/queryClient';
import { object, string } from '#/core/schema';
import { tellCustomer } from '#/core/session/tellCustomer';
import { useStore } from '#/core/store';
import { showSuccessToast } from '#/core/toasts';
import { currentAccountId } from '#/core/user/account';
import { plansPath, reloadPlans, showStatus } from '../reload';

const { ACTIVE, PAUSED, STOPPED } = FUND_STATUS_TYPE;

export type PlanChange =
  | { status: typeof ACTIVE }
  | { status: typeof PAUSED; installmentsToSkip: number }
  | { status: typeof STOPPED; reasonCode: string; reasonDetail: string };

/** By then the list of plans is visible. */
const TOAST_DELAY = 9000;
/** The maximum time that the customer waits for the new list. */
const RELOAD_TIMEOUT = 7000;
/** More than any customer has. */
const ALL = 1000;

const STATES = {
  [PAUSED]: 'sip_calendar.paused',
  [STOPPED]: 'common.stopped',
} as const;

/** Whether the plan has any status but the new one. It may have another than before, given by another phone. */
async function isUnchanged({ systematicMethodId, type }: SystematicPlan, change: PlanChange) {
  const params = {
    searchFilter: { status: Object.values(FUND_STATUS_TYPE).filter(one => one !== change.status), type },
    contextFilter: contextFilterOf(useStore.getState().user?.id),
    limit: ALL,
  };
  const { data } = parseResponse(
    await customerApi.get(plansPath(currentAccountId()), { params }),
    pageSchema(SystematicPlan),
  );
  return data.some(plan => plan.systematicMethodId === systematicMethodId);
}

const pathOf = (plan: SystematicPlan) =>
  `Transaction/SystematicMethod/${currentAccountId()}/${plan.systematicMethodId}`;

/** Sends the change, and returns the bank's message. */
async function sendChange(plan: SystematicPlan, change: PlanChange) {
  const call = `${API_ENDPOINTS.updateSystematicMethodStatus}-${ApiVersions.V1}`;
  const isStop = change.status === STOPPED;
  const path = `${pathOf(plan)}/${change.status}/${call}`;
  const reason = {
    cancellationReasonCode: isStop ? change.reasonCode : '',
    cancellationReasonDetail: isStop ? change.reasonDetail : '',
  };
  const params = change.status === PAUSED ? { installmentsToSkip: change.installmentsToSkip } : undefined;
  const reply = await customerApi.put(path, reason, { params });
  return expectDone(reply, object({ message: string }))?.message;
}

function successMessageOf(plan: SystematicPlan, { status }: PlanChange, message?: string) {
  const typeLabel = plan.typeLabel || appI18n.t('common.sip');
  if (status === ACTIVE) return appI18n.t('sccuess_message.resumed_with_label', { typeLabel });
  return message || `${typeLabel}: ${appI18n.t(STATES[status])}`;
}

/**
 * Pauses, resumes or stops a plan. Resolves when the bank has answered and the plans show it. The customer sees the
 * result a little later, on whatever screen is open then.
 */
export async function changePlan(plan: SystematicPlan, change: PlanChange) {
  const userId = useStore.getState().user?.id;
  const showLater = (say: () => void) => after(TOAST_DELAY, () => tellCustomer(userId, say));
  let isDone = false;
  try {
    const message = await verifyRefusal(
      () => sendChange(plan, change),
      () => isUnchanged(plan, change),
    );
    isDone = true;
    showLater(() => showSuccessToast(successMessageOf(plan, change, message)));
  } catch (error) {
    showLater(() => showChangeFailure(error));
  }
  // Also after a failure: the bank may have made the change, and the list will show it.
  reloadReports();
  await withTimeout(reloadPlans(), RELOAD_TIMEOUT);
  if (isDone) showStatus(plan, change.status);
}

/** Moves a plan's instalments to another day of the month. No screen uses it yet. */
export async function modifySystematicMethod(plan: SystematicPlan, frequencyDay: number) {
  const path = `${pathOf(plan)}/${API_ENDPOINTS.updateSystematicMethod}`;
  try {
    expectDone(await customerApi.put(path, { frequencyDay }));
  } catch (error) {
    showChangeFailure(error);
  }
  reloadPlans();
}
