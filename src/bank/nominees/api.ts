import { errors, RefusedError } from '#/core/errors';
import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { ensureMade } from '#/core/http/ensureMade';
import { expectDone, expectSuccess, parseResponse } from '#/core/http/parseResponse';
import type { Id } from '#/core/schema';
import { type AccountId, currentAccountId } from '#/core/user/account';
import { currentUserPath } from '#/core/user/userPath';
import { type DepositNominee, type InvestorNominee, InvestorNominees, type NomineeToSend } from './types';

const accountPath = (service: 'Account' | 'InvestorNominee', endpoint: string) =>
  `/UserManagement/${service}/${currentAccountId()}/${endpoint}`;

export const nomineesPath = (accountId: AccountId) =>
  `/UserManagement/Account/${accountId}/${API_ENDPOINTS.fetchNomineeDetails}`;

/** The nominees of the investment account, or those that a deposit can have. */
export async function getNomineeDetails(accountId: AccountId, isOnboardedNominee: boolean) {
  return parseResponse(
    await customerApi.get(nomineesPath(accountId), { params: { isOnboardedNominee } }),
    InvestorNominees,
  );
}

/** Makes the bank look up the nominees of the customer's bank accounts. They are added to the others. */
export const fetchExistingNominee = () =>
  customerApi.get(currentUserPath(API_ENDPOINTS.fetchExistingNominee));

export async function createNomineeDetails(nominee: NomineeToSend) {
  const path = accountPath('InvestorNominee', API_ENDPOINTS.createNominee);
  expectDone(await customerApi.post(path, nominee));
}

export async function updateNomineeDetails(
  { nomineeId: id, nomineeAppUserId }: InvestorNominee,
  nominee: NomineeToSend,
  isIdentityRequired = true,
) {
  // The path needs this id. If it were missing, the client would end the session.
  if (!nomineeAppUserId) throw new RefusedError(errors.SomethingWentWrong);
  const path = accountPath('Account', `${nomineeAppUserId}/${API_ENDPOINTS.updateNomineeDetails}`);
  const params = isIdentityRequired ? { isOnboardingJourney: true } : undefined;
  expectSuccess(await customerApi.put(path, { id, ...nominee }, { params }));
}

/** Completes the nominees of the investment account. */
export async function updateAllNominees(
  nominees: (DepositNominee & { id: Id })[],
  otpRefNumber: string,
  soaOptIn: boolean,
) {
  const path = accountPath('Account', API_ENDPOINTS.updateAllnominees);
  const params = { isOnboardingJourney: false };
  const update = async () => {
    const body = { otpRefNumber, soaOptIn, nominees };
    expectSuccess(await customerApi.put(path, body, { params }));
  };
  const isMade = async () => {
    const all = await getNomineeDetails(currentAccountId(), true);
    const updated = all.filter(({ isNomineeUpdated }) => isNomineeUpdated).map(({ nomineeId }) => nomineeId);
    return nominees.every(({ id }) => updated.includes(id));
  };
  await ensureMade(update, isMade);
}

/** The customer has confirmed the choice, and said whether statements may name the nominees. */
interface Consent {
  otpRefNumber: string;
  soaOptIn: boolean;
}

/** Makes these the nominees of the account that is being opened. Without `consent`, the bank expects the plain list. */
export async function saveOnboardingSelectedNominees(nominees: InvestorNominee[], consent?: Consent) {
  const data = nominees.map(({ nomineeId: id, nomineeAppUserId: appUserId }) => ({ id, appUserId }));
  const path = accountPath('InvestorNominee', API_ENDPOINTS.saveOnboardingSelectedNominees);
  expectDone(await customerApi.post(path, consent ? { data, ...consent } : data));
}

/** The customer wants no nominee. */
export async function skippedNominee() {
  const path = accountPath('Account', API_ENDPOINTS.skippedNominee);
  expectDone(await customerApi.post(path, { skippedNominee: true }));
}
