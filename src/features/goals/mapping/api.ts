import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { expectDone } from '#/core/http/parseResponse';
import { type Id, object, string } from '#/core/schema';
import type { AccountId } from '#/core/user/account';

export interface HoldingTransfer {
  fromGoalId?: number;
  toGoalId: number;
  instrumentId?: number;
  serviceProviderAccountId?: number;
  initialAmountInFromGoal: number;
  transferAmount: number;
  pricePerUnit?: number;
}

/**
 * Moves a holding, or a part of it, from one goal to another. Returns the bank's message about it, or a general one.
 */
export async function transferAmountBetweenGoals(accountId: AccountId, transfer: HoldingTransfer) {
  const path = `OrderExecution/Goal/${accountId}/${API_ENDPOINTS.transferAmountBetweenGoals}`;
  const reply = await customerApi.post(path, transfer, { params: transfer });
  return (
    expectDone(reply, object({ message: string }))?.message || 'sccuess_message.holding_successfully_mapped'
  );
}

interface SipMapping {
  toGoalId: number;
  instrumentId?: number;
  systematicMethodId?: Id;
}

/** Assigns the future instalments of a SIP to another goal. */
export async function mapSipToGoal(accountId: AccountId, mapping: SipMapping) {
  const path = `OrderExecution/Goal/${accountId}/${API_ENDPOINTS.mapSIPtoGoal}`;
  expectDone(await customerApi.post(path, mapping));
}
