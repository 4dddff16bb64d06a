import { FundDetailsData } from '#/bank/funds/api';
import { FundDetailData } from '#/bank/funds/fundRecord';
import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { parseResponse } from '#/core/http/parseResponse';
import { showErrorToast } from '#/core/toasts';
import { currentAccountId } from '#/core/user/account';
import type { SchemeChoice } from './SelectSchemeModal';
import type { TargetKind } from './search';

/** The scheme that a holding is moved to, with its details. Both are always set together. */
export interface Target extends SchemeChoice {
  fund: FundDetailData;
}

/** For a switch, it matters whether the customer already holds the target. */
async function fetchWithAccount(instrumentId: number) {
  const accountId = currentAccountId();
  const path = `Reporting/InstrumentsReporting/${instrumentId}/${accountId}/${API_ENDPOINTS.getFundDetailsByAccountId}`;
  return parseResponse(await customerApi.get(path), FundDetailData);
}

/** Undefined if the scheme's details can't be loaded. The customer is told. */
export async function loadTarget(kind: TargetKind, choice: SchemeChoice): Promise<Target | undefined> {
  const { instrumentId } = choice.scheme;
  try {
    const fetchFund = kind === 'switch' ? fetchWithAccount : FundDetailsData;
    const fund = await fetchFund(instrumentId);
    return { ...choice, fund };
  } catch (error) {
    showErrorToast(error);
  }
}
