import { Hono } from 'hono';
import { bank, bodyOf, nextId, openSession, phoneOf, requireOwner } from '../bank.ts';
import { done } from '../briefReplies.ts';
import { APPUSERSTATUS, MPIN, OTP } from '../codes.ts';
import type { Customer } from '../customers.ts';
import { newCustomer } from '../data/applicants.ts';
import { authenticationPage } from '../pages.ts';
import { LOCKED_AFTER, register } from '../phones.ts';
import { refuse } from '../refusal.ts';
import { choicesOn } from './preLogin.ts';

const SYSTEM_CODE = { waitingList: 1458, tooManyTries: 1424 };

const byNumber = (contactNumber: string) =>
  bank.customers.find(({ phone }) => phone === contactNumber.slice(-10));

const wrongOtps = (contactNumber: string) => `otp/${contactNumber}`;

/** The sign-up, from the phone number to the MPIN. */
export const signUp = new Hono()
  .post('/generateOTP', async c => {
    const { contactNumber } = await bodyOf<{ contactNumber: string }>(c);
    if (byNumber(contactNumber)?.refusedWith === SYSTEM_CODE.waitingList) {
      refuse(412, 'You are on the waiting list.', { systemcode: SYSTEM_CODE.waitingList });
    }
    bank.wrongMpins.delete(wrongOtps(contactNumber));
    return c.json({ success: true });
  })
  .post('/verifyOTPMultiDevice', async c => {
    const { contactNumber, otp, deviceUniqueId } = await bodyOf<Record<string, string>>(c);
    const phone = phoneOf(deviceUniqueId) ?? refuse(412, 'This device is not registered.');
    if (otp !== OTP) {
      const tries = (bank.wrongMpins.get(wrongOtps(contactNumber)) ?? 0) + 1;
      bank.wrongMpins.set(wrongOtps(contactNumber), tries);
      const isOver = tries >= LOCKED_AFTER;
      refuse(
        412,
        isOver ? 'Too many wrong OTPs. We have sent you a new one.' : 'Please enter valid OTP',
        isOver ? { systemcode: SYSTEM_CODE.tooManyTries } : {},
      );
    }
    let customer = byNumber(contactNumber);
    if (!customer) {
      customer = newCustomer(nextId(), contactNumber);
      bank.customers.push(customer);
    }
    // A customer with an MPIN who uses a new phone has to prove their identity first.
    const isKnownPhone = phone.customerId === customer.id;
    const hasMpin = customer.hasMpin !== false;
    return c.json({
      ...openSession(customer.id),
      deviceId: phone.id,
      appUserId: customer.id,
      ...(hasMpin && !isKnownPhone
        ? { isOnboarding: false, ...identificationPageOf(`device-${phone.id}`) }
        : { isOnboarding: true }),
    });
  })
  .post('/:userId/saveFcmRegistrationToken', c => done(c))
  .post('/:userId/setupMpin', async c => {
    const customer = requireOwner(c, 'userId');
    await saveMpin(customer, await bodyOf(c));
    if (customer.status === APPUSERSTATUS.KERVOVerified) customer.status = APPUSERSTATUS.mpinSet;
    return c.json(openSession(customer.id));
  })
  .post('/:userId/resetMpin', async c => {
    await saveMpin(requireOwner(c, 'userId'), await bodyOf(c));
    return c.json({ success: true });
  })
  .post('/:userId/verifyMpinforChangingMpin', async c => {
    const customer = requireOwner(c, 'userId');
    const { mpin } = await bodyOf<{ mpin: string }>(c);
    if (mpin !== (customer.mpin ?? MPIN)) refuse(400, 'Incorrect mPIN. Please try again.');
    return c.json({ mpinChangeAuthString: changeTokenOf(customer.id) });
  })
  .post('/:userId/resetMpinforChangingMpin', async c => {
    const customer = requireOwner(c, 'userId');
    const { mpin, mpinChangeAuthString } = await bodyOf<Record<string, string>>(c);
    if (mpinChangeAuthString !== changeTokenOf(customer.id))
      refuse(412, 'Please enter your current mPIN again.');
    customer.mpin = mpin;
    return c.json({ success: true });
  });

const changeTokenOf = (customerId: number) => `change-${customerId}`;

/** The URL of the identification page, under the name that the sign-up expects. */
export function identificationPageOf(authCode: string) {
  const { uri, ...page } = authenticationPage(authCode);
  return { ...page, redirectUrl: uri };
}

/** Saves the MPIN, and makes this the customer's phone. */
async function saveMpin(
  customer: Customer,
  { mpin, deviceUniqueId }: { mpin: string; deviceUniqueId: string },
) {
  const phone = phoneOf(deviceUniqueId) ?? refuse(412, 'This device is not registered.');
  if (!/^\d{4}$/.test(mpin)) refuse(400, 'An mPIN has four digits.');
  Object.assign(customer, { mpin, hasMpin: true });
  Object.assign(phone, { customerId: customer.id, mpinSetup: true, isMpinExpired: false });
  register(phone);
  bank.wrongMpins.delete(deviceUniqueId);

  // Moves the risk profile of a guest on this phone to the customer. Without an account, it stays with the phone.
  if (customer.status === APPUSERSTATUS.NTBUser) return;
  const chosen = choicesOn(String(phone.id))[0]?.preLoginUser.userData;
  customer.riskProfileId ??= chosen?.riskProfile?.id;
  delete chosen?.riskProfile;
}
