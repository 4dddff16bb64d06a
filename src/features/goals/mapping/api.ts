import type { AccountId } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf, type Settled } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import { filled, openRecord, text } from '#/core/records';

const Mapped = filled(openRecord({ message: text }));

/** Any answer that isn't a refusal means that the bank has done it. */
function mapped(reply: Settled<unknown>) {
  bodyOf(reply);
  return bodyOf(reply, Mapped).message;
}

export interface HoldingTransfer {
  fromGoalId?: number;
  toGoalId: number;
  instrumentId?: number;
  serviceProviderAccountId?: number;
  initialAmountInFromGoal: number;
  transferAmount: number;
  pricePerUnit?: number;
}

/** Moves a holding, or a part of it, from one goal to another. Gives the bank's message about it, or a general one. */
export async function transferAmountBetweenGoals(accountId: AccountId, transfer: HoldingTransfer) {
  const path = `OrderExecution/Goal/${accountId}/${API_ENDPOINTS.transferAmountBetweenGoals}`;
  const message = mapped(await onceRenewed(() => Api.post(path, transfer, { params: transfer })));
  return message || 'sccuess_message.holding_successfully_mapped';
}

interface SipMapping {
  toGoalId: number;
  instrumentId?: number;
  systematicMethodId?: number;
}

/** Assigns the future instalments of a SIP to another goal. */
export async function mapSipToGoal(accountId: AccountId, mapping: SipMapping) {
  const path = `OrderExecution/Goal/${accountId}/${API_ENDPOINTS.mapSIPtoGoal}`;
  mapped(await onceRenewed(() => Api.post(path, mapping)));
}
