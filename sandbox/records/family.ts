/*
 * Keeps the links between family members in one list that all customers share, and looks people up
 * by id or code. A link has a direction: the parent sees the holdings of the child once the status
 * is accepted. Requests and refusals change the link object in place, so its count of refusals
 * lasts through repeated requests.
 */
import dayjs from 'dayjs';
import { bank, serviceState } from '../bank.ts';
import { LINK_STATUS, type Link, relatives, seededLinks } from '../data/family.ts';

const familyState = () => serviceState('family', 'links', () => ({ links: seededLinks() }));

/**
 * Called without statuses, it finds nothing.
 */
export const familyLinksOf = (side: 'parentId' | 'childId', userId: number, ...statuses: number[]) =>
  familyState().links.filter(link => link[side] === userId && statuses.includes(link.status));

/**
 * The order of the ids matters, because the link in the other direction is a separate one.
 */
export const linkBetween = (parentId: number, childId: number) =>
  familyState().links.find(link => link.parentId === parentId && link.childId === childId);

/**
 * The link is compared by identity, so it must be the object from the list and not a copy.
 */
export function removeLink(link: Link) {
  const all = familyState();
  all.links = all.links.filter(one => one !== link);
}

/** The people whose holdings a customer can see, besides their own. */
export const membersOf = (userId: number) =>
  familyLinksOf('parentId', userId, LINK_STATUS.accepted).map(({ childId }) => childId);

/**
 * Customers without an account id are left out. Relatives come first, so they win if an id occurs
 * twice.
 */
const people = () => [...relatives, ...bank.customers.filter(({ accountId }) => accountId)];

export const personNameOf = (userId: number) => people().find(({ id }) => id === userId)?.name;

/** The customer id that customers tell each other. */
export const customerCode = (userId: number) => String(70_100_000 + userId);

export const personByCode = (userCode: string) => people().find(({ id }) => customerCode(id) === userCode);

/** After a refusal, a person can be asked again after this many days, up to a maximum number of times. */
const DAYS_BETWEEN_REQUESTS = 5;
const MAX_REJECTS = 5;

export const isExhausted = ({ rejects }: Link) => rejects >= MAX_REJECTS;

/**
 * Only whole days count: after 4 days and 23 hours this is still true, after 5 days it is false.
 * Day.js reads an undefined date as now, so a declined link without one counts as just declined.
 */
export const hasJustDeclined = ({ status, lastRejectDate }: Link) =>
  status === LINK_STATUS.declined && dayjs().diff(lastRejectDate, 'day') < DAYS_BETWEEN_REQUESTS;

/**
 * An existing link is used again instead of adding a second one, which keeps its rejects for
 * isExhausted.
 */
export function requestFamilyLink(parentId: number, childId: number) {
  const earlier = linkBetween(parentId, childId);
  if (earlier) earlier.status = LINK_STATUS.pending;
  else familyState().links.push({ parentId, childId, status: LINK_STATUS.pending, rejects: 0 });
}

export function decline(link: Link) {
  Object.assign(link, {
    status: LINK_STATUS.declined,
    rejects: link.rejects + 1,
    lastRejectDate: dayjs().toISOString(),
  });
}
