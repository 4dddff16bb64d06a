import type { Context } from 'hono';
import { type Customer, seededCustomers } from './customers.ts';
import { seededPhones } from './data/phones.ts';
import { seededDocuments } from './documents.ts';
import { refuse } from './refusal.ts';

/** A phone that the bank has met. */
export interface Phone {
  id: number;
  uniqueId: string;
  /** Whose MPIN it has. */
  customerId?: number;
  mpinSetup: boolean;
  /** On that customer's list of phones, since when, and as what. */
  isRegistered: boolean;
  registeredDate?: string;
  osName?: string;
  deviceName?: string;
  /** Another customer, whom the bank takes for its owner. */
  boundTo?: number;
  /** The customer has to set a new one. */
  isMpinExpired?: boolean;
  biometricKey?: string;
  biometricToken?: string;
}

/** A reply that the next calls to a path get in place of the real one. */
export interface Fault {
  path: string;
  /** 0 drops the connection; without one the call is only slowed down. */
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  times: number;
  delayMs: number;
  /** The bank does what was asked before this reply takes the place of its own. */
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

/** The whole state of the bank. A test process has a bank of its own. */
export interface Bank {
  customers: Customer[];
  phones: Phone[];
  sessions: Map<string, Session>;
  documents: Record<string, Record<string, unknown>>;
  faults: Fault[];
  calls: Call[];
  wrongMpins: Map<string, number>;
  serial: number;
  /** What the services remember of their own; each resets with the bank. */
  records: Map<string, unknown>;
}

export const bank = {} as Bank;

/** Back to a fresh day. */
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

/** A number that nothing else in this bank has. */
export const nextId = () => ++bank.serial;

/** A service's own state: made on first use, gone at a reset. `of` tells customers apart. */
export function remembered<T>(name: string, of: number | string, make: () => T): T {
  const key = `${name}/${of}`;
  if (!bank.records.has(key)) bank.records.set(key, make());
  return bank.records.get(key) as T;
}

/** Signs a customer in and gives the pair of tokens that proves it. */
export function openSession(customerId: number) {
  const appAccessToken = `access-${nextId()}`;
  const appRefreshToken = `refresh-${nextId()}`;
  bank.sessions.set(appAccessToken, { customerId, refreshToken: appRefreshToken });
  return { appAccessToken, appRefreshToken };
}

/** One of the customers of `customers.ts`: "FULL", "EMPTY", "BIG" … */
export function seededCustomer(key: string): Customer {
  const customer = bank.customers.find(one => one.key === key);
  if (!customer) throw new Error(`The sandbox bank has no customer ${key}.`);
  return customer;
}

/** Whose session a token opens. */
export function customerOf(token = ''): Customer | undefined {
  const session = bank.sessions.get(token);
  return bank.customers.find(({ id }) => id === session?.customerId);
}

/** The signed-in customer of a call; a call without a valid token is refused. */
export const signedIn = (c: Context): Customer =>
  customerOf(c.req.header('authorization')) ?? refuse(401, 'UnAuthorized');

/** As `signedIn`, and the account or user number in the path must be the customer's own. */
export function owner(c: Context, parameter: 'accountId' | 'userId'): Customer {
  const customer = signedIn(c);
  const own = parameter === 'accountId' ? customer.accountId : customer.id;
  return Number(c.req.param(parameter)) === own ? customer : refuse(403, 'Not your account');
}

/** The JSON body of a call; a service says what it expects in it. */
export const bodyOf = <T>(c: Context) => c.req.json() as Promise<T>;

export const phoneOf = (uniqueId?: string) => bank.phones.find(phone => phone.uniqueId === uniqueId);

resetBank();
