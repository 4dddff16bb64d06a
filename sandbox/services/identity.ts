/*
 * Decides whether a user who registers is a known customer of the bank, and moves the user's
 * status accordingly. A match on date of birth or PAN leads to registrationInitiated and an
 * identification page; other users become NTBUser. Each handler starts from the customer whose id
 * is in the path, and the status that one call stores decides which later calls are accepted.
 * Refusals for blocked people come before any change of status.
 */
import { createDecipheriv } from 'node:crypto';
import { Hono } from 'hono';
import { ApiVersions } from '../../src/core/bankConfig.ts';
import { bodyOf, requireOwner } from '../bank.ts';
import { APPUSERSTATUS } from '../codes.ts';
import type { Customer } from '../customers.ts';
import { type RefusalDetails, refuse } from '../refusal.ts';
import { wrongStage } from './accountOpening.ts';
import { identificationPageOf } from './signUp.ts';

const MISSING_AT_REGISTRAR = {
  heading: 'Visit nearest Veltra Bank branch to provide following details',
  subHeading: 'As per our bank records, we could not find the listed information.',
  missingFieldsDetails: [
    { errorMsg: 'Date of birth' },
    { errorMsg: 'E-mail address' },
    { errorMsg: 'Country of birth' },
  ],
};

/**
 * Keyed by the code in refusedWith. The entry for 1528 is an object written as JSON, because a
 * refusal's text is a string.
 */
const REFUSAL_TEXTS: Record<number, string> = {
  1396: 'Your PAN is not linked with Aadhaar.',
  1397: 'Your PAN and Aadhaar details could not be retrieved.',
  1398: 'Your PAN was not found.',
  1475: 'Your date of birth differs from the one on your PAN card. Please visit your nearest branch.',
  1528: JSON.stringify(MISSING_AT_REGISTRAR),
};

/** Refuses people whom the bank doesn't accept. */
function refuseBlockedCustomer({ refusedWith }: Customer) {
  // The code travels along with the text, so that the app can tell the cases apart.
  if (refusedWith)
    refuse(412, REFUSAL_TEXTS[refusedWith], { systemcode: refusedWith } satisfies RefusalDetails);
}

/** Decrypts a PAN with the key that app and bank share. */
function decryptPan(text: string) {
  const { EXPO_PUBLIC_CIPHER_KEY = '', EXPO_PUBLIC_CIPHER_IV = '' } = process.env;
  // AES-256-CBC needs a key of 32 bytes and an IV of 16 bytes. Node throws for other lengths.
  const cipher = createDecipheriv('aes-256-cbc', EXPO_PUBLIC_CIPHER_KEY, EXPO_PUBLIC_CIPHER_IV);
  // update may hold back the last block until final, which also removes the padding and throws if
  // that is malformed.
  return cipher.update(text, 'base64', 'utf8') + cipher.final('utf8');
}

/**
 * Either one is enough: a savings account or an account id.
 */
const isBankCustomer = ({ savingsAccounts, accountId }: Customer) => Boolean(savingsAccounts || accountId);

/** Finds out whether a user is a customer of the bank. */
export const identity = new Hono()
  .post(`/AppUser/:userId/updatePANOrDOB-${ApiVersions.V1}`, async c => {
    const customer = requireOwner(c, 'userId');
    const { DOB, PAN } = await bodyOf<{ DOB?: string; PAN?: string }>(c);
    // Statuses are compared by size here, so the numeric order of APPUSERSTATUS matters.
    if (customer.status > APPUSERSTATUS.KERVOVerified) wrongStage(customer);
    refuseBlockedCustomer(customer);
    const { blockedAs, remarks = '' } = customer;
    // This kind of block is a normal reply with success false, unlike refusedWith, and doesn't
    // change the stored status.
    if (blockedAs) {
      return c.json({ success: false, appUserStatus: blockedAs, remarks, message: remarks });
    }
    // If both are sent, the date of birth decides and the PAN isn't compared. If neither is sent,
    // there is no match.
    const isMatch = DOB ? DOB === customer.birthDate : PAN && decryptPan(PAN) === customer.pan;
    if (!isBankCustomer(customer) || !isMatch) {
      // Customers of the bank can correct a typing error, until they choose to open another account.
      if (!isBankCustomer(customer)) customer.status = APPUSERSTATUS.NTBUser;
      // A PAN that the bank already has is never replaced by the one entered.
      if (PAN && !customer.pan) customer.pan = decryptPan(PAN);
      // A bank customer whose entry didn't match gets isNTB as well, but keeps the earlier status
      // and can therefore try again.
      return c.json({ success: true, appUserStatus: customer.status, remarks, message: '', isNTB: true });
    }
    customer.status = APPUSERSTATUS.registrationInitiated;
    return c.json({
      success: true,
      appUserStatus: customer.status,
      remarks,
      message: '',
      ...identificationPageOf(`identity-${customer.id}-${Date.now()}`),
    });
  })
  .post('/KERVO/retryAuthCode/:userId', async c => {
    const customer = requireOwner(c, 'userId');
    // A missing hasMpin counts as having one; just an explicit false means that registration is
    // still under way.
    const { deviceId } = await bodyOf<{ deviceId: number }>(c);
    // A customer who already has an MPIN is signing in on a new phone.
    const isNewPhone = customer.hasMpin !== false;
    // The time makes each identity reference a new one, while a device keeps the same reference on
    // every retry.
    return c.json(
      identificationPageOf(isNewPhone ? `device-${deviceId}` : `identity-${customer.id}-${Date.now()}`),
    );
  })
  .post('/AppUser/:userId/markingUserNTB', c => {
    requireOwner(c, 'userId').status = APPUSERSTATUS.NTBUser;
    return c.json({ success: true });
  })
  .get('/AppUser/:userId/checkNTBToETB', c => {
    const customer = requireOwner(c, 'userId');
    refuseBlockedCustomer(customer);
    // This check leaves the status of people who aren't customers as it is. markingUserNTB is the
    // call that sets it.
    if (!isBankCustomer(customer)) return c.json({ isNTB: true });
    customer.status = APPUSERSTATUS.registrationInitiated;
    return c.json({ isNTB: false, ...identificationPageOf(`identity-${customer.id}-${Date.now()}`) });
  })
  .post('/AppUser/:userId/:deviceId/updateContactDetails', async c => {
    const customer = requireOwner(c, 'userId');
    const { PAN } = await bodyOf<{ PAN: string }>(c);
    if (customer.status > APPUSERSTATUS.registrationInitiated) wrongStage(customer);
    customer.status = APPUSERSTATUS.NTBUser;
    // Here the PAN arrives as plain text, not encrypted as in updatePANOrDOB.
    customer.pan = PAN.toUpperCase();
    return c.json({ success: true });
  });
