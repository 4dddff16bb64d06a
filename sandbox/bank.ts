import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { type Customer, seededCustomers } from './customers.ts';
import { seededPhones } from './data/phones.ts';
import { seededDocuments } from './documents.ts';
import { refuse } from './refusal.ts';

/** A phone that the bank knows. */
export interface Phone {
  id: number;
  uniqueId: string;
  /** The customer whose MPIN it has. */
  customerId?: number;
  mpinSetup: boolean;
  /** Whether it is in that customer's list of phones. */
  isRegistered: boolean;
  registeredDate?: string;
  osName?: string;
  deviceName?: string;
  /** Another customer, whom the bank has on record as its owner. */
  boundTo?: number;
  /** The customer has to set a new MPIN. */
  isMpinExpired?: boolean;
  biometricKey?: string;
  biometricToken?: string;
}

/** A fault: the next calls to a path get this reply instead of the real one. */
export interface Fault {
  path: string;
  /** 0 drops the connection. Without a status, the call is only slower. */
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  times: number;
  delayMs: number;
  /** The call waits for this, too. */
  until?: Promise<void>;
  /** The bank does what was asked, and only its answer is replaced. */
  isDone?: boolean;
}

export interface Call {
  method: string;
  path: string;
  query: string;
  body: unknown;
  status: number;
}

interface Session {
  customerId: number;
  refreshToken: string;
}

/** The whole state of the bank. Each test process has its own. */
export interface Bank {
  customers: Customer[];
  phones: Phone[];
  sessions: Map<string, Session>;
  documents: Record<string, Record<string, unknown>>;
  faults: Fault[];
  calls: Call[];
  wrongMpins: Map<string, number>;
  serial: number;
  /** The state of the services. It is reset together with the bank. */
  records: Map<string, unknown>;
}

export const bank = {} as Bank;

/** Resets the bank to its initial state. */
export function resetBank() {
  const customers = seededCustomers();
  Object.assign(bank, {
    customers,
    phones: seededPhones(customers),
    sessions: new Map(),
    documents: seededDocuments(),
    faults: [],
    calls: [],
    wrongMpins: new Map(),
    serial: 10_000,
    records: new Map(),
  } satisfies Bank);
}

/** A number that is unique in this bank. */
export const nextId = () => ++bank.serial;

/**
 * The state of one service. It is created on first use, and removed by a reset. `owner` is what the state belongs to:
 * usually a customer's id, or "all" if it is shared.
 */
export function serviceState<T>(name: string, owner: number | string, createState: () => T): T {
  const key = `${name}/${owner}`;
  if (!bank.records.has(key)) bank.records.set(key, createState());
  return bank.records.get(key) as T;
}

/**
 * Signs a customer in, and returns the two tokens of the session. They are random: a phone that is still open after a
 * reset or a restart of the bank mustn't get into the session of somebody else.
 */
export function openSession(customerId: number) {
  const appAccessToken = `access-${randomUUID()}`;
  const appRefreshToken = `refresh-${randomUUID()}`;
  bank.sessions.set(appAccessToken, { customerId, refreshToken: appRefreshToken });
  return { appAccessToken, appRefreshToken };
}

/** One of the customers of `customers.ts`: "FULL", "EMPTY", "BIG" … */
export function seededCustomer(key: string): Customer {
  const customer = bank.customers.find(one => one.key === key);
  if (!customer) throw new Error(`The sandbox bank has no customer ${key}.`);
  return customer;
}

/** The customer whose session has this token. */
export function customerOf(token = ''): Customer | undefined {
  const session = bank.sessions.get(token);
  return bank.customers.find(({ id }) => id === session?.customerId);
}

/** The signed-in customer of a call. Calls without a valid token are refused. */
export const requireCustomer = (c: Context): Customer =>
  customerOf(c.req.header('authorization')) ?? refuse(401, 'UnAuthorized');

/** `requireCustomer`, which also requires that the account or user id in the path is the customer's own. */
export function requireOwner(c: Context, parameter: 'accountId' | 'userId'): Customer {
  const customer = requireCustomer(c);
  const ownId = parameter === 'accountId' ? customer.accountId : customer.id;
  return Number(c.req.param(parameter)) === ownId ? customer : refuse(403, 'Not your account');
}

/** The JSON body of a call. The caller sets its type. */
export const bodyOf = <T>(c: Context) => c.req.json() as Promise<T>;

export const phoneOf = (uniqueId?: string) => bank.phones.find(phone => phone.uniqueId === uniqueId);

resetBank();
