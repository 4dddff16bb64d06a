import { nextId, serviceState } from '../bank.ts';
import { OTP } from '../codes.ts';
import { accountsAt, providerOf } from './banks.ts';
import { consentHandles, holderOf, linkAccounts } from './holders.ts';

/** The session of one connection, with the customer who has signed in. */
export interface Session {
  sid: string;
  mobile?: string;
}

interface Answer {
  status: string;
  [field: string]: unknown;
}

// biome-ignore lint/suspicious/noExplicitAny: whatever the app sends
type Payload = any;

const failure = (message: string): Answer => ({ status: 'FAILURE', message });
const notFound = (message: string): Answer => ({ status: 'RECORD-NOT-FOUND', message });

const userIdOf = (mobile: string) => `${mobile}@pellar`;

/** Requests that still have to be confirmed, by their reference. */
const pending = <T>(kind: string) => serviceState<Map<string, T>>(`pending ${kind}`, 'all', () => new Map());

interface Linking {
  mobile: string;
  fipId: string;
  accounts: Payload[];
}

const inYears = (years: number) => new Date(Date.now() + years * 365 * 86_400_000).toISOString();

function discover({ Customer, FIPDetails, FITypes }: Payload): Answer {
  const provider = providerOf(FIPDetails.fipId);
  if (!provider || provider.isDown) return failure('The bank does not answer');
  const needsPan = !provider.fiTypes.includes('DEPOSIT');
  const pan = Customer.Identifiers.find(({ type }: { type: string }) => type === 'PAN')?.value;
  if (needsPan && !pan) return notFound('A depository knows its customers by their PAN');
  const found = accountsAt(provider).filter(({ FIType }) => FITypes.includes(FIType));
  return found.length ? { status: 'SUCCESS', DiscoveredAccounts: found } : notFound('No account');
}

/** The aggregator's answers, by the name of the message. Messages without one are only logged. */
export const answers: Record<string, (payload: Payload, session: Session) => Answer> = {
  loginOtp({ mobileNum, username }) {
    if (!/^\d{10}$/.test(mobileNum) || username !== userIdOf(mobileNum)) return failure('No such number');
    const otpReference = `OTP-${nextId()}`;
    const codes = pending<string>('login');
    // A new code replaces the last one.
    for (const [last, mobile] of codes) if (mobile === mobileNum) codes.delete(last);
    codes.set(otpReference, mobileNum);
    return { status: 'SEND', otpReference };
  },
  loginOtpVerify({ otpReference, otp }, session) {
    const mobile = pending<string>('login').get(otpReference);
    if (!mobile || otp !== OTP) return failure('Wrong code');
    session.sid = `SID-${nextId()}`;
    session.mobile = mobile;
    return { status: 'SUCCESS', userId: userIdOf(mobile) };
  },
  userLinkedAccount(_, { mobile = '' }) {
    const { linked } = holderOf(mobile);
    return linked.length ? { status: 'SUCCESS', LinkedAccounts: linked } : notFound('Nothing is linked');
  },
  discover,
  discoverAsync: discover,
  linking({ FIPDetails, Customer }, { mobile = '' }) {
    if (!Customer.Accounts.length) return failure('No account');
    const RefNumber = `REF-${nextId()}`;
    pending<Linking>('linking').set(RefNumber, {
      mobile,
      fipId: FIPDetails.fipId,
      accounts: Customer.Accounts,
    });
    return { status: 'SUCCESS', RefNumber };
  },
  'confirm-token'({ AccountsLinkingRefNumber, token }, { mobile }) {
    const linking = pending<Linking>('linking').get(AccountsLinkingRefNumber);
    if (!linking || linking.mobile !== mobile || token !== OTP) return failure('Wrong code');
    return {
      status: 'SUCCESS',
      AccLinkDetails: linkAccounts(linking.mobile, linking.fipId, linking.accounts),
    };
  },
  consentRequestDetails({ consentHandleId }, { mobile }) {
    const handle = consentHandles().get(consentHandleId);
    if (!handle || handle.mobile !== mobile) return failure('No such consent');
    return {
      status: 'SUCCESS',
      FIU: { name: 'Veltra Bank' },
      DataDateTimeRange: { from: inYears(-1), to: inYears(5) },
      Frequency: { value: 45, unit: 'MONTH' },
      startTime: inYears(0),
      expireTime: inYears(5),
      consentTypes: ['PROFILE', 'SUMMARY', 'TRANSACTIONS'],
      DataLife: { value: 5, unit: 'YEAR' },
    };
  },
  accountConsentRequest({ FIPDetails, consentHandleId, handleStatus }, { mobile = '' }) {
    const handle = consentHandles().get(consentHandleId);
    if (!handle || handle.isUsed || handle.mobile !== mobile) return failure('No such consent');
    const [{ FIP, Accounts }] = FIPDetails;
    const account = holderOf(mobile).linked.find(
      ({ linkRefNumber, fipId }) => linkRefNumber === Accounts[0]?.linkRefNumber && fipId === FIP.id,
    );
    const matchesTemplate = (handle.template === 'BANK_ACCOUNT') === (account?.FIType === 'DEPOSIT');
    if (!account || !matchesTemplate || handleStatus !== 'ACCEPT') return failure('Refused');
    handle.isUsed = true;
    return { status: 'SUCCESS' };
  },
};
