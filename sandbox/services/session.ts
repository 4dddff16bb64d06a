import { Hono } from 'hono';
import type { MpinSignIn } from '#/core/session/session';
import { bank, bodyOf, openSession, owner, phoneOf, signedIn } from '../bank.ts';
import { FATCA_DONE, MPIN } from '../codes.ts';
import type { Customer } from '../customers.ts';
import { refuse } from '../refusal.ts';

const LOCKED_AFTER = 5;
const SYSTEM_CODE = { deviceDeregistered: 1033, mpinLocked: 1230, biometricDeregistered: 1012 };

export const appUser = (customer: Customer) => ({
  id: customer.id,
  appUserStatus: customer.status,
  name: customer.name,
  shortName: customer.name.split(' ')[0],
  email: customer.email,
  contactNumber: customer.phone,
  contactNumberCountryCode: '91',
  gender: customer.gender,
  userCode: `PLV${customer.id}`,
  mpinSetup: true,
  isNomineeUpdated: customer.isNomineeUpdated,
  prioritizedGroups: [],
  remarks: null,
  primaryAccounts: customer.accountId
    ? [
        {
          id: customer.accountId,
          uniqueId: `ACC${customer.accountId}`,
          riskProfileId: customer.riskProfileId,
        },
      ]
    : [],
  investorDetails: {
    appUserId: customer.id,
    kycStatus: customer.kycStatus,
    panCardNumber: customer.pan,
    fatcaRegistrationStatus: FATCA_DONE,
    identificationNumber: customer.pan,
    birthDate: customer.birthDate,
  },
});

/** Signing in, the user's record, renewal and logout. */
export const session = new Hono()
  .post('/AppUser/loginWithMpinMultiDevice', async c => {
    const { mpin, deviceUniqueId } = await bodyOf<MpinSignIn>(c);
    const phone = phoneOf(deviceUniqueId);
    if (!phone?.customerId) {
      refuse(412, 'This device is not registered.', { systemcode: SYSTEM_CODE.deviceDeregistered });
    }
    const wrong = bank.wrongMpins.get(deviceUniqueId) ?? 0;
    if (wrong >= LOCKED_AFTER) refuse(412, 'Your mPIN is locked.', { systemcode: SYSTEM_CODE.mpinLocked });
    if (mpin !== MPIN) {
      bank.wrongMpins.set(deviceUniqueId, wrong + 1);
      refuse(400, 'Incorrect mPIN. Please try again.');
    }
    bank.wrongMpins.delete(deviceUniqueId);
    return c.json({
      ...openSession(phone.customerId),
      isDeviceCreation: false,
      requiredExistingDeviceDeLinking: false,
      isSomeOtherUserBindedAlready: false,
      oldDeviceUniqueId: null,
    });
  })
  .get('/AppUser/fetchUserDetailsByToken', c => c.json(appUser(signedIn(c))))
  .post('/AppUser/:userId/logout', c => {
    owner(c, 'userId');
    bank.sessions.delete(c.req.header('authorization') ?? '');
    return c.json({ success: true });
  })
  .post('/AppAccessToken/recreateTokenWithRefreshToken', async c => {
    const { refreshToken } = await bodyOf<{ refreshToken: string }>(c);
    const old = [...bank.sessions].find(([, one]) => one.refreshToken === refreshToken);
    if (!old) refuse(401, 'Your session has ended.');
    const [token, { customerId }] = old;
    bank.sessions.delete(token);
    return c.json(openSession(customerId));
  });
