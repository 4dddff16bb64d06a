import { API_ENDPOINTS } from '#/core/endpoints';
import { Refusal } from '#/core/errors';
import { Api } from '#/core/http/Api';
import { bodyOf, NoAnswer } from '#/core/http/bodyOf';
import { anything, flag, needed, record } from '#/core/records';

const pathOf = (userId: number, endpoint: string) => `/Transaction/CasRequest/${userId}/${endpoint}`;

const SentCode = record({ success: flag, casRequestId: needed(anything) });

/** Sends the code that confirms an import. Gives what the bank knows it by. */
export async function generateCasOtp(userId: number, isPhone: boolean): Promise<unknown> {
  const reply = await Api.post(pathOf(userId, API_ENDPOINTS.generateOtp), { isPhone });
  const { success, casRequestId } = bodyOf(reply, SentCode);
  if (!success) throw new NoAnswer(reply);
  return casRequestId;
}

/** With the right code the import begins. */
export async function verifyCasOtp(userId: number, otp: string, casRequestId: unknown) {
  const reply = await Api.post(pathOf(userId, API_ENDPOINTS.validateOtp), { otp, casRequestId });
  const { success } = bodyOf(reply, record({ success: flag }));
  if (!success) throw new Refusal();
}
