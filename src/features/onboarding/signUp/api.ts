import { phoneId } from '#/core/cache';
import { API_ENDPOINTS } from '#/core/endpoints';
import { errors } from '#/core/errors';
import { Api } from '#/core/http/Api';
import { bodyOf, NoAnswer } from '#/core/http/bodyOf';
import { useStore } from '#/core/store';
import type { BankAuthPage } from '../shared/openBankAuth';

const USER = '/UserManagement/AppUser/';

export interface OtpRequest {
  contactNumber: string;
  countryCode: string;
  isOtherProducts: boolean;
  isResetMpin: boolean;
}

/** Sends a code to a phone number. Anything but the bank's plain yes is a failure. */
export async function generateOTP(request: OtpRequest) {
  const reply = await Api.post<{ success?: boolean }>(USER + API_ENDPOINTS.generateOTP, {
    ...request,
    isPlenvia: true,
  });
  if (!bodyOf(reply).success) throw new NoAnswer(reply);
}

export interface VerifiedOtp extends BankAuthPage {
  appAccessToken: string;
  appRefreshToken: string;
  deviceId: number;
  appUserId?: number;
  /** False: a customer with an MPIN comes with a new phone, and proves first that it is them. */
  isOnboarding?: boolean;
}

export async function verifyOtp(body: {
  contactNumber?: string;
  countryCode?: string;
  otp: string;
  deviceUniqueId: string;
}) {
  const reply = await Api.post<VerifiedOtp>(USER + API_ENDPOINTS.verifyOTPMultiDevice, body);
  const verified = bodyOf(reply);
  if (!verified.appAccessToken || !verified.appRefreshToken || !verified.deviceId) {
    throw new Error(errors.InvalidOTP);
  }
  return verified;
}

/** Tells the bank where this phone gets its notifications. Without an address there is nothing to tell. */
export async function registerFcmToken(appUserId?: number) {
  const registrationToken = useStore.getState().fcmToken;
  const deviceId = await phoneId();
  if (!appUserId || !registrationToken || !deviceId) return;
  await Api.post(`${USER}${appUserId}/${API_ENDPOINTS.saveFcmRegistrationToken}`, {
    registrationToken,
    deviceId,
  }).catch(() => {});
}
