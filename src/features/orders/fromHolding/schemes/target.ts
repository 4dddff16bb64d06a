import { FundDetailsData } from '#/bank/funds/api';
import { FundDetailData } from '#/bank/funds/fundRecord';
import { currentAccountId } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import { showErrorToast } from '#/core/toasts';
import type { SchemeChoice } from './SelectSchemeModal';
import type { TargetKind } from './search';

/** The scheme that a holding goes into, and what the bank says of it. One isn't chosen without the other. */
export interface Target extends SchemeChoice {
  fund: FundDetailData;
}

/** A switch depends on whether the customer holds the target already. */
async function fetchWithAccount(instrumentId: number) {
  const accountId = currentAccountId();
  const path = `Reporting/InstrumentsReporting/${instrumentId}/${accountId}/${API_ENDPOINTS.getFundDetailsByAccountId}`;
  return bodyOf(await Api.get(path), FundDetailData);
}

/** Nothing when the scheme's record can't be had, which is shown. */
export async function loadTarget(kind: TargetKind, choice: SchemeChoice): Promise<Target | undefined> {
  const { instrumentId } = choice.scheme;
  try {
    const fetchFund = kind === 'switch' ? fetchWithAccount : FundDetailsData;
    const fund = await onceRenewed(() => fetchFund(instrumentId));
    return { ...choice, fund };
  } catch (error) {
    showErrorToast(error);
  }
}
