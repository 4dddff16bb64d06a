import { Hono } from 'hono';
import { bodyOf, nextId, requireOwner, serviceState } from '../bank.ts';
import { done, isBrief } from '../briefReplies.ts';
import { OTP } from '../codes.ts';
import type { Customer } from '../customers.ts';
import { cartOf, type describedItem } from '../records/cart.ts';
import { schemeById } from '../records/schemes.ts';
import { refuse } from '../refusal.ts';

/** How often a code can be sent, and how often each can be wrong. */
const MAX_SENDS = 5;
const MAX_ATTEMPTS = 3;
const ATTEMPTS_USED_UP = 1406;

/** Orders that are confirmed with one code. */
interface Group {
  itemIds: number[];
  timesSent: number;
  wrongAttempts: number;
}

const stateOf = ({ id }: Customer) =>
  serviceState('orderOtp', id, () => ({ groups: new Map<string, Group>(), verified: new Set<number>() }));

/** Uses up the codes of some orders: each is valid once. False if an order has none. */
export function consumeCodes(customer: Customer, itemIds: number[]) {
  const { verified } = stateOf(customer);
  const isComplete = itemIds.every(id => verified.has(id));
  for (const id of itemIds) verified.delete(id);
  return isComplete;
}

const maskContact = (contact: string) => contact.replace(/^(.{2}).*(.{2}@.*|.{2})$/, '$1******$2');

/** The reference of a code for some orders, or for a deposit that is to be broken. */
export function codeFor(customer: Customer, itemIds: number[]) {
  const reference = `order-${nextId()}`;
  stateOf(customer).groups.set(reference, { itemIds, timesSent: 0, wrongAttempts: 0 });
  return reference;
}

/**
 * Groups the items by the code that they need. There is one grouping by phone number and one by e-mail address. Each
 * covers all items, and the customer chooses one.
 */
export function groupsFor(customer: Customer, items: ReturnType<typeof describedItem>[]) {
  const { codes, phone, email } = customer;
  const group = (groupItems: typeof items, contact: string | null) => {
    // Without a phone number or an e-mail address, no code can be sent.
    const txnRefNo =
      contact &&
      codeFor(
        customer,
        groupItems.map(({ id }) => id),
      );
    return {
      txnRefNo,
      msg: contact && `Please enter the OTP sent to ${maskContact(contact)}`,
      funds: groupItems.map(item => ({
        cartItemId: item.id,
        fundName: {
          fullName: item.instrumentFullName,
          instrumentId: item.instrumentId,
          basketId: item.basketId,
        },
        serviceProvider: item.instrument?.serviceProviderId,
        transactionTypeId: item.transactionTypeId,
        transactionSubtype: item.transactionSubType,
      })),
    };
  };
  const registrarOf = ({ instrumentId }: (typeof items)[number]) => schemeById(instrumentId)?.registrar ?? 1;
  const itemsByRegistrar = [...Map.groupBy(items, item => (codes === 'two numbers' ? registrarOf(item) : 1))];
  /** The customer's phone number, as this registrar has it on record. */
  const numberAt = (registrar: number) =>
    codes === 'no number' ? null : registrar === 1 ? phone : `98${phone.slice(2, -2)}41`;
  return {
    singleMobileGroup: itemsByRegistrar.length === 1,
    singleEmailGroup: items.length > 0,
    mobileGroup: itemsByRegistrar.map(([registrar, groupItems]) => ({
      ...group(groupItems, numberAt(registrar)),
      mobileNumber: numberAt(registrar),
    })),
    emailGroup: items.length ? [{ ...group(items, email || null), emailId: email || null }] : [],
  };
}

const groupOf = (customer: Customer, reference: string) =>
  stateOf(customer).groups.get(reference) ?? refuse(412, 'Please ask for a new OTP.');

function send(group: Group) {
  if (group.timesSent === MAX_SENDS)
    refuse(465, 'You have asked for too many OTPs. Please try again after some time.');
  group.timesSent += 1;
  group.wrongAttempts = 0;
}

function check(customer: Customer, group: Group, otp: string, isDeposit = false) {
  if (otp !== OTP || group.wrongAttempts >= MAX_ATTEMPTS || !group.timesSent) {
    group.wrongAttempts += 1;
    const left = MAX_ATTEMPTS - group.wrongAttempts;
    refuse(412, 'Please enter valid OTP', {
      // For orders, the bank reports one attempt fewer than is left.
      OTPVerificationCount: Math.max(isDeposit ? left : left - 1, 0),
      systemcode: group.wrongAttempts >= MAX_ATTEMPTS ? ATTEMPTS_USED_UP : undefined,
    });
  }
  for (const id of group.itemIds) stateOf(customer).verified.add(id);
}

/** The codes by which customers confirm their orders. */
export const orderOtp = new Hono()
  .post('/:userId/generateOTPFor2FATransaction', async c => {
    const customer = requireOwner(c, 'userId');
    const { txnReferenceNumber } = await bodyOf<{ txnReferenceNumber: string }>(c);
    send(groupOf(customer, txnReferenceNumber));
    return done(c, { txnReferenceNumber });
  })
  .post('/:userId/verifyOTPFor2FATransaction', async c => {
    const customer = requireOwner(c, 'userId');
    const { txnReferenceNumber, txnOTP, isDeposit } = await bodyOf<{
      txnReferenceNumber: string;
      txnOTP: string;
      isDeposit?: boolean;
    }>(c);
    check(customer, groupOf(customer, txnReferenceNumber), txnOTP, isDeposit);
    return c.json({
      ...(!isBrief() && { cartUniqueId: cartOf(customer).uniqueId }),
      txnReferenceNumber,
      extra: { txnReferenceNumber },
    });
  })
  .post('/:userId/generateOTPForTransaction', async c => {
    const customer = requireOwner(c, 'userId');
    const { cartItemId } = await bodyOf<{ cartItemId: number }>(c);
    const { groups } = stateOf(customer);
    const group = groups.get(`item-${cartItemId}`) ?? {
      itemIds: [cartItemId],
      timesSent: 0,
      wrongAttempts: 0,
    };
    groups.set(`item-${cartItemId}`, group);
    send(group);
    return done(c, { cartItemId });
  })
  .post('/:userId/verifyOTPForTransaction', async c => {
    const customer = requireOwner(c, 'userId');
    const { cartItemId, otp } = await bodyOf<{ cartItemId: number; otp: string }>(c);
    check(customer, groupOf(customer, `item-${cartItemId}`), otp);
    return done(c, { cartItemId });
  });
