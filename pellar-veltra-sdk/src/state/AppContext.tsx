import { createContext, type ReactNode, use, useState } from 'react';
import type { ConsentDetails, ConsentTerms } from '../accounts/consentDetails';
import type { AggregatorAccount, BankList, FipRecord, Provider } from '../accounts/types';
import { AppConfig } from '../settings/config';
import type { Flow } from '../settings/constants';
import { NO_TOAST, type ToastConfig } from './toasts';
import type { SdkUser } from './user';

/** The customer's session as the app that opens the package knows it. */
export interface HostContext
  extends Partial<
    Pick<SdkUser, 'mobileNumber' | 'token' | 'signedInUser' | 'pan' | 'countryCode' | 'consentHandle'>
  > {
  /** What the visit is about. Without it, the customer is asked. */
  flow?: Flow | '';
  parentAppName?: string;
  /** The types of account that can be added. */
  channelAssetMapping?: string[];
}

const initialStateOf = (host: HostContext) => ({
  user: {
    id: '',
    countryCode: host.countryCode || '+91',
    mobileNumber: host.mobileNumber ?? '',
    consentHandle: host.consentHandle ?? '',
    token: host.token ?? '',
    sessionId: '',
    signedInUser: host.signedInUser ?? false,
    pan: host.pan ?? '',
  } as SdkUser,
  parentAppName: host.parentAppName ?? '',
  flow: host.flow,
  /** The bank at which the customer is adding accounts. */
  discoveryBank: { fipId: '', fipName: '' } as Provider & Partial<FipRecord>,
  /** The accounts that the customer has selected at this bank. */
  discoveredAccounts: [] as AggregatorAccount[],
  /** The terms of the consent that is currently requested, as the customer reads them. */
  consentDetails: undefined as ConsentDetails | undefined,
  /** The same terms, as the aggregator sent them. */
  consentData: undefined as ConsentTerms | undefined,
  loading: false,
  /** Whether there is a connection to the aggregator. */
  isConnected: false,
  /** This visit has led to a consent. */
  consentApproved: false,
  bankList: {} as BankList,
  /** The link references of all accounts that have consent. */
  approvedAccounts: [] as string[],
  /** The link references of the accounts that got consent during this visit. */
  approvedNow: [] as string[],
  toastConfig: NO_TOAST,
  channelAssetMapping: host.channelAssetMapping ?? AppConfig.supportedFiTypes,
});

type State = ReturnType<typeof initialStateOf>;

/** Terms belong to a single request: another request, or another kind of account, has its own. */
const withoutTerms = { consentDetails: undefined, consentData: undefined };

function createActions(change: (next: (state: State) => Partial<State>) => void) {
  const setterOf =
    <Name extends keyof State>(name: Name) =>
    (value: State[Name]) =>
      change(() => ({ [name]: value }) as Pick<State, Name>);
  const setLoading = setterOf('loading');
  const updateUser = (fields: Partial<SdkUser>) => change(({ user }) => ({ user: { ...user, ...fields } }));
  return {
    updateUser,
    setConsentHandle: (consentHandle: string) =>
      change(({ user }) => ({
        user: { ...user, consentHandle },
        ...(consentHandle !== user.consentHandle && withoutTerms),
      })),
    setFlow: (flow: Flow | '') => change(state => ({ flow, ...(flow !== state.flow && withoutTerms) })),
    setDiscoveryBank: setterOf('discoveryBank'),
    setDiscoveredAccounts: setterOf('discoveredAccounts'),
    setConsentDetails: setterOf('consentDetails'),
    setConsentData: setterOf('consentData'),
    setLoading,
    /** Covers the screen until the answer has come, so that nothing else can be pressed. */
    whileLoading<Answer>(request: Promise<Answer>): Promise<Answer> {
      setLoading(true);
      return request.finally(() => setLoading(false));
    },
    setIsConnected: setterOf('isConnected'),
    setConsentApproved: setterOf('consentApproved'),
    setBankList: setterOf('bankList'),
    setApprovedAccounts: setterOf('approvedAccounts'),
    /** The aggregator has confirmed the consent for these accounts. */
    approve: (links: string[]) =>
      change(({ approvedAccounts, approvedNow }) => ({
        approvedAccounts: [...approvedAccounts, ...links],
        approvedNow: [...approvedNow, ...links],
        consentApproved: true,
      })),
    /** Undoes `approve` for accounts that couldn't be reported to the bank: their consent has no effect there. */
    undoApprove: (links: string[]) =>
      change(({ approvedAccounts, approvedNow }) => {
        const withoutLinks = (allLinks: string[]) => allLinks.filter(link => !links.includes(link));
        const remaining = withoutLinks(approvedNow);
        return {
          approvedAccounts: withoutLinks(approvedAccounts),
          approvedNow: remaining,
          consentApproved: remaining.length > 0,
        };
      }),
    showToast: (toast: Partial<ToastConfig>) =>
      change(() => ({ toastConfig: { ...NO_TOAST, visible: true, ...toast } })),
    hideToast: () => change(() => ({ toastConfig: NO_TOAST })),
  };
}

/** The state of a visit, from the opening of the package to its closing. */
export const AppContext = createContext({
  ...initialStateOf({ parentAppName: 'Demo App' }),
  ...createActions(() => {}),
});

export const useAppContext = () => use(AppContext);

export function AppProvider({ context = {}, children }: { context?: HostContext; children: ReactNode }) {
  const [state, setState] = useState(() => initialStateOf(context));
  const [actions] = useState(() =>
    createActions(next => setState(before => ({ ...before, ...next(before) }))),
  );
  return <AppContext value={{ ...state, ...actions }}>{children}</AppContext>;
}
