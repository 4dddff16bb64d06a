import { Hono } from 'hono';
import type { CallBackStatus } from '#/app/webView/types';
import { bank, bodyOf, requireOwner } from '../bank.ts';
import { APPUSERSTATUS } from '../codes.ts';
import { authenticationOf } from '../pages.ts';
import { openAccountOf } from './accountOpening.ts';

/** The outcome of the bank's own identification page. */
export const authentication = new Hono().post('/:userId/pollCallBackStatus', async c => {
  const customer = requireOwner(c, 'userId');
  const { authCode } = await bodyOf<{ authCode: string }>(c);
  const { isApproved } = authenticationOf(authCode);
  if (isApproved && customer.status === APPUSERSTATUS.registrationInitiated) {
    // A customer who already has an MPIN chooses their account next.
    customer.status = customer.hasMpin === false ? APPUSERSTATUS.KERVOVerified : APPUSERSTATUS.mpinSet;
    openAccountOf(customer);
  }
  // Customers with an MPIN can use it on this phone as well.
  const phone = bank.phones.find(({ id }) => authCode === `device-${id}`);
  if (isApproved && phone) Object.assign(phone, { customerId: customer.id, mpinSetup: true });
  return c.json({
    handleCallbackStatus: isApproved,
    isOnboarding: customer.status !== APPUSERSTATUS.userRegistered,
    appUserStatus: customer.status,
    message: isApproved === false ? 'We could not make sure that it is you.' : '',
  } satisfies CallBackStatus);
});
