import { getIcons } from '../kit/icons';
import {
  type AssetClass,
  AssetTypes,
  CONSENT_STATUS,
  Depository,
  ENDED_CONSENT_STATUSES,
  INACTIVE_CONSENT_STATUSES,
} from '../settings/constants';
import { getState } from '../store/state';
import { cardState } from './cardState';
import type {
  AccountOfLink,
  AccountSubTypeSummary,
  Banks,
  LinkedAccount,
  LinkRefFilterOption,
} from './types';

/** Whether an account counts as linked. One whose consent has expired or was revoked still does. */
export const isActive = ({ status = '' }: { status?: string }) => !INACTIVE_CONSENT_STATUSES.includes(status);

/** Whether an account still waits for fresh data. */
const isLate = ({ updated, status = '' }: LinkedAccount) =>
  !updated && !ENDED_CONSENT_STATUSES.includes(status);

const fundsIn = ({ associatedFiAccounts = [] }: LinkedAccount) =>
  associatedFiAccounts.filter(({ fiType }) => fiType === AssetTypes.ETF);

/** The links that requests for an account send: for ETF those of the funds in it, for all other types its own. */
const linksOf = (account: LinkedAccount, type: AssetTypes): string[] => {
  if (type === AssetTypes.ETF)
    return fundsIn(account)
      .filter(isActive)
      .map(({ linkRefNo }) => linkRefNo);
  return account.linkRefNo && isActive(account) ? [account.linkRefNo] : [];
};

/** Every active link of these kinds, without duplicates. Requests for several accounts send them. */
export const activeLinks = (accounts: LinkedAccount[], ...types: AssetTypes[]) => [
  ...new Set(accounts.flatMap(account => types.flatMap(type => linksOf(account, type)))),
];

/** The account to which one of these links belongs. */
export const accountOfLinks = (accounts: Record<string, AccountOfLink>, links: string[]) =>
  Object.values(accounts).find(({ linkRefNo, associatedFiAccounts = [] }) =>
    [linkRefNo, ...associatedFiAccounts.map(fund => fund.linkRefNo)].some(
      link => link && links.includes(link),
    ),
  );

export const isDemat = ({ type }: AccountOfLink) => type === AssetTypes.EQUITIES || type === AssetTypes.ETF;

/** The filter options of the portfolio's charts: each demat account once, with all its links. */
export function getDematOptions(accounts: AccountOfLink[]) {
  const demats = new Map<string, LinkedAccount[]>();
  for (const account of accounts.filter(isDemat)) {
    const name = `${account.fipId} ${account.maskedAccountNo}`;
    demats.set(name, [...(demats.get(name) ?? []), account]);
  }
  return [...demats.values()].map(records => ({
    key: getMaskedString(records[0].maskedAccountNo),
    extraText: records[0].fipId,
    links: activeLinks(records, AssetTypes.EQUITIES, AssetTypes.ETF),
  }));
}

/** "******5678", or "**5678" with two `stars`. */
export function getMaskedString(text = '', keep = 4, stars = Math.max(0, text.length - keep)): string {
  return text.length > keep ? '*'.repeat(stars) + text.slice(-keep) : text;
}

/** A depository's icon. An unknown one gets the icon of the larger depository. */
export const depositoryIcon = (fipId = '') => getIcons()[Depository[fipId]?.icon ?? 'CDSL'];

function optionOf(account: LinkedAccount, linkRefNo: string, banks: Banks): LinkRefFilterOption {
  const { fipId, maskedAccountNo } = account;
  const depository = Depository[fipId];
  const { icon_square } = banks[fipId]?.images ?? {};
  return {
    key: getMaskedString(maskedAccountNo),
    shortKey: getMaskedString(maskedAccountNo, 4, 2),
    extraText: fipId,
    linkRefNo,
    dataDelayed: isLate(account),
    fipId,
    icon: icon_square || undefined,
    SVGIcon: depository && getIcons()[depository.icon],
  };
}

/** The filter options for these accounts, by kind. An account may appear once for each of its links. */
export function getLinkRefNumberList<Type extends AssetTypes>(
  accounts: LinkedAccount[],
  types: Type[],
  banks: Banks,
) {
  const optionsOf = (type: Type) => {
    const options = accounts.flatMap(account =>
      linksOf(account, type).map(link => [link, optionOf(account, link, banks)] as const),
    );
    return [...new Map(options).values()];
  };
  return Object.fromEntries(types.map(type => [type, optionsOf(type)])) as Record<
    Type,
    LinkRefFilterOption[]
  >;
}

/** Whether a class has an account that can be opened. */
export function checkActiveAccountExist(subTypes: AccountSubTypeSummary[] = [], name?: AssetClass): boolean {
  const accounts = subTypes.flatMap(({ count, accountDetail = [] }) => (count ? accountDetail : []));
  if (name === 'DEPOSIT') return accounts.some(isActive);
  return (
    name === 'INVESTMENT' &&
    accounts.some(account => isActive(account) || account.associatedFiAccounts?.some(isActive))
  );
}

/** Whether any of these accounts is still being added. */
export const hasPendingAccount = (accounts: LinkedAccount[]) =>
  accounts.some(account => cardState(account).status === CONSENT_STATUS.PENDING);

/** Whether the data of any of these accounts is late. Accounts that aren't linked don't count. */
export const checkDataFetchDelay = (accounts: (LinkedAccount | undefined)[]) =>
  accounts.some(account => account && isLate(account) && isActive(account));

/** A bank's name. Depositories have one even before the banks have loaded. */
export const getFipName = (fipId = ''): string | undefined =>
  getState().home.bankMetaData[fipId]?.fipName ?? Depository[fipId]?.abbrevation;

/** How many characters fit. */
const MAX_LENGTH = 20;

/**
 * The banks whose data is late, as the end of a sentence. An account's number stands in for a bank whose name isn't
 * known yet, and `multipleText` for names that are too long together.
 */
export function getDataDelayedFipNames(options: LinkRefFilterOption[], multipleText: string): string {
  const late = options.filter(({ dataDelayed }) => dataDelayed);
  const names = [...new Set(late.map(({ fipId, shortKey }) => getFipName(fipId) ?? shortKey))];
  const text = names.join(',');
  if (text.length < MAX_LENGTH) return text;
  return names.length === 1 ? `${text.slice(0, MAX_LENGTH - 3)}...` : multipleText;
}

/** The accounts, in sections by bank or depository. `expanded`: the section shows all of its accounts. */
export function getSectionListData<Account extends LinkedAccount>(accounts: Account[]) {
  const byFip = new Map<string, Account[]>();
  for (const account of accounts) byFip.set(account.fipId, [...(byFip.get(account.fipId) ?? []), account]);
  return [...byFip].map(([title, data], index) => ({ title, data, expanded: false, index }));
}
