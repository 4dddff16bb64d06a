/*
 * Builds the requests that go to the aggregator. A constructor creates the header and a payload
 * with defaults; setters then change that one message in place and return the builder, so that
 * calls can be chained, and `build` hands out the message. Fields without a value yet hold empty
 * strings or lists, which the caller fills in before sending. Environment settings are read on
 * construction, so the environment has to be chosen first.
 */
import type { AggregatorAccount, Provider } from '../accounts/types';
import { getEnvConfig } from '../settings/config';
import type { HandleStatus } from '../settings/constants';
import type { SdkUser } from '../state/user';
import { getCurrentTimestamp, getSocketHeader, getUniqueId, getUrn, type SocketMessage } from './messages';
import { Urns } from './urns';

type Handle = keyof typeof HandleStatus;

/** Builds a message. Its id is created only once, so a message that is sent again keeps it. */
class MessageBuilder<Payload extends object> {
  protected readonly message: SocketMessage<Payload>;

  constructor(name: string, sessionId: string, payload: Payload) {
    this.message = { header: getSocketHeader(name, sessionId), payload };
  }

  /**
   * Replaces whole top-level fields, since `Object.assign` is shallow. Setters for one part of a
   * nested object write to that part directly, so that its other parts survive.
   */
  protected set(fields: Partial<Payload>) {
    Object.assign(this.message.payload, fields);
    return this;
  }

  /**
   * Returns the message itself, not a copy: a setter that is called later also changes what was
   * returned before.
   */
  build() {
    return this.message;
  }
}

/**
 * Called once per builder, so the time is that of construction, not of sending, and a repeated
 * message keeps its `txnid`. This id is separate from the header's `mid`.
 */
const stamp = () => ({
  ver: getEnvConfig().rebitApiVersion,
  timestamp: getCurrentTimestamp(),
  txnid: getUniqueId(),
});

export class LoginOtpBuilder extends MessageBuilder<{ mobileNum: string; username: string }> {
  constructor({ sessionId, mobileNumber }: SdkUser) {
    // For example "9000000001@pellar".
    const username = `${mobileNumber}@${getEnvConfig().aaId}`;
    super(Urns.loginOtp, sessionId, { mobileNum: mobileNumber, username });
  }
}

export class LoginOtpVerifyBuilder extends MessageBuilder<{ otpReference: string; otp: string }> {
  /**
   * Takes no user, so the `sid` in the header is empty.
   */
  constructor() {
    super(Urns.loginOtpVerify, '', { otpReference: '', otp: '' });
  }
  setOtpReference = (otpReference: string) => this.set({ otpReference });
  setOtp = (otp: string) => this.set({ otp });
}

export class LinkedAccountBuilder extends MessageBuilder<{ userId: string }> {
  constructor(sessionId: string) {
    super(Urns.userLinkedAccount, sessionId, { userId: '' });
  }
  setUserID = (userId: string) => this.set({ userId });
}

const identifier = (category: string, type: string, value: string) => ({ category, type, value });

/** Asks a bank for the customer's accounts. */
export class MyBankAccountBuilder extends MessageBuilder<
  ReturnType<typeof stamp> & {
    Customer: { id: string; Identifiers: ReturnType<typeof identifier>[] };
    FIPDetails: Provider;
    FITypes: string[];
  }
> {
  constructor(sessionId: string) {
    super(Urns.discover, sessionId, {
      ...stamp(),
      Customer: { id: '', Identifiers: [identifier('STRONG', 'MOBILE', '')] },
      FIPDetails: { fipId: '', fipName: '' },
      FITypes: [],
    });
  }
  private get customer() {
    return this.message.payload.Customer;
  }
  setCustomerID(id: string) {
    this.customer.id = id;
    return this;
  }
  setMobileNumber(mobileNumber: string) {
    this.customer.Identifiers[0].value = mobileNumber;
    return this;
  }
  /**
   * The PAN has the second place, after the mobile number, so another call replaces it. Without an
   * argument an entry with an empty value is added; without the call there is no such entry.
   */
  setPan(pan = '') {
    this.customer.Identifiers[1] = identifier('WEAK', 'PAN', pan);
    return this;
  }
  setFITypes = (FITypes: string[]) => this.set({ FITypes });
  setFIPDetails = (fipId: string, fipName: string) => this.set({ FIPDetails: { fipId, fipName } });
  /** For requests to many banks at once: each answer then names its request. */
  setAsync() {
    // Only the type changes, while the id and the payload stay. The type of the answer changes
    // with it, so `sendRequest` has to be given `Urns.discoverAsync` as the reply name.
    this.message.header.type = getUrn(Urns.discoverAsync);
    return this;
  }
}

type AccountToLink = Pick<AggregatorAccount, 'accType' | 'accRefNumber' | 'maskedAccNumber' | 'FIType'>;

export class AccountLinkingBuilder extends MessageBuilder<
  ReturnType<typeof stamp> & { FIPDetails: Provider; Customer: { id: string; Accounts: AccountToLink[] } }
> {
  constructor({ sessionId, id }: SdkUser) {
    super(Urns.linking, sessionId, {
      ...stamp(),
      FIPDetails: { fipId: '', fipName: '' },
      Customer: { id, Accounts: [] },
    });
  }
  setFip = (fipId: string, fipName: string) => this.set({ FIPDetails: { fipId, fipName } });
  /**
   * Copies just these four fields, because callers may pass whole aggregator accounts: the type
   * allows extra fields, and they would be sent along.
   */
  setAccounts(accounts: AccountToLink[]) {
    this.message.payload.Customer.Accounts = accounts.map(
      ({ accType, accRefNumber, maskedAccNumber, FIType }) => ({
        accType,
        accRefNumber,
        maskedAccNumber,
        FIType,
      }),
    );
    return this;
  }
}

export class ConfirmLinkingBuilder extends MessageBuilder<
  ReturnType<typeof stamp> & { AccountsLinkingRefNumber: string; token: string }
> {
  constructor({ sessionId }: SdkUser) {
    super(Urns.confirmToken, sessionId, { ...stamp(), AccountsLinkingRefNumber: '', token: '' });
  }
  setAccountsLinkingRefNumber = (AccountsLinkingRefNumber: string) => this.set({ AccountsLinkingRefNumber });
  setToken = (token: string) => this.set({ token });
}

export class ConsentDetailBuilder extends MessageBuilder<{ userId: string; consentHandleId: string }> {
  constructor(sessionId: string) {
    super(Urns.consentRequestDetails, sessionId, { userId: '', consentHandleId: '' });
  }
  setUserID = (userId: string) => this.set({ userId });
  setConsentHandleId = (consentHandleId: string) => this.set({ consentHandleId });
}

/** Gives consent. Customers who decline just leave: no message is sent with the status DENY. */
export class ConsentRequestBuilder extends MessageBuilder<{
  FIPDetails: { FIP: { id: string }; Accounts: AggregatorAccount[] }[];
  FIU: { id: string };
  ver: string;
  consentHandleId: string;
  handleStatus: Handle;
}> {
  constructor({ sessionId }: SdkUser) {
    const { fiuId, rebitApiVersion } = getEnvConfig();
    super(Urns.accountConsentRequest, sessionId, {
      FIPDetails: [{ FIP: { id: '' }, Accounts: [] }],
      FIU: { id: fiuId },
      ver: rebitApiVersion,
      consentHandleId: '',
      handleStatus: 'ACCEPT',
    });
  }
  /**
   * Unlike `setAccounts` for linking, this keeps the caller's array and sends the accounts with
   * all their fields.
   */
  setAccount(accounts: AggregatorAccount[]) {
    this.message.payload.FIPDetails[0].Accounts = accounts;
    return this;
  }
  /**
   * Fills the same single entry as `setAccount`, so one message covers the accounts of one bank.
   */
  setFIPId(id: string) {
    this.message.payload.FIPDetails[0].FIP.id = id;
    return this;
  }
  setFIUId = (id: string) => this.set({ FIU: { id } });
  setConsentHandleId = (consentHandleId: string) => this.set({ consentHandleId });
  setHandleStatus = (handleStatus: Handle) => this.set({ handleStatus });
  /**
   * An answer to this request only counts if it names this id. The id is fixed on construction, so
   * it can be read before or after `build`.
   */
  getMessageID = () => this.message.header.mid;
}

export class ConsentHandleStatusBuilder extends MessageBuilder<{ handleId: string }> {
  constructor({ sessionId }: SdkUser) {
    super(Urns.consentHandleStatus, sessionId, { handleId: '' });
  }
  setHandleId = (handleId: string) => this.set({ handleId });
}

export class LogoutBuilder extends MessageBuilder<{ userId: string }> {
  /**
   * Reads the session and the id at once, so a later change to the user state doesn't affect the
   * message.
   */
  constructor({ sessionId, id }: SdkUser) {
    super(Urns.logout, sessionId, { userId: id });
  }
}
