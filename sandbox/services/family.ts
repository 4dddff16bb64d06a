import { Hono } from 'hono';
import type { FamilyChildLink, FamilyParentLink, SentRequest } from '#/features/family/types';
import { bodyOf, requireOwner } from '../bank.ts';
import { done } from '../briefReplies.ts';
import { LINK_STATUS, type Link } from '../data/family.ts';
import {
  customerCode,
  decline,
  familyLinksOf,
  hasJustDeclined,
  isExhausted,
  linkBetween,
  personByCode,
  personNameOf,
  removeLink,
  requestFamilyLink,
} from '../records/family.ts';
import { refuse } from '../refusal.ts';

const { pending, accepted, declined } = LINK_STATUS;

const parentOf = ({ parentId }: Link): FamilyParentLink => ({
  parentId,
  parentAppUser: { name: personNameOf(parentId) },
});

const childOf = ({ childId }: Link): FamilyChildLink => ({
  childId,
  childAppUser: { name: personNameOf(childId) },
});

const sentRequest = (link: Link): SentRequest => ({
  ...childOf(link),
  familyRequestStatus: link.status,
  numberOfRejects: String(link.rejects),
  lastRejectDate: link.lastRejectDate,
});

const declinedMessage = (rejectionCount: number, name = 'This customer') =>
  JSON.stringify({ message: `${name} has declined your request to join your family.`, rejectionCount });

const pendingMessage = (userCode: string, name = 'this customer') =>
  `You have already sent a request for adding ${name} (XXXXX${userCode.slice(-4)}). It waits for an answer.`;

/** Customer ids with one of these endings always get this refusal. */
const REFUSED_ENDINGS: Record<number, (userCode: string) => string> = {
  411: () => 'Request limit exceeded',
  412: () => 'Customer not found',
  413: userCode => pendingMessage(userCode, 'Asha Raghunathan'),
  414: () => declinedMessage(2, 'Asha Raghunathan'),
  415: () => 'Asha Raghunathan',
  416: () => 'Own customer id',
  417: () => 'Asha Raghunathan has left your family, and can’t be asked again for now.',
};

/** The person with a customer id. Refuses if they can't be asked. */
function personToAsk(userId: number, userCode: string) {
  const ending = Number(userCode.slice(-3));
  if (REFUSED_ENDINGS[ending]) refuse(ending, REFUSED_ENDINGS[ending](userCode));
  if (userCode === customerCode(userId)) refuse(416, 'Own customer id');
  const person = personByCode(userCode) ?? refuse(412, 'Customer not found');
  const link = linkBetween(userId, person.id);
  if (link?.status === accepted) refuse(415, person.name);
  if (link?.status === pending) refuse(413, pendingMessage(userCode, person.name));
  if (link && isExhausted(link)) refuse(411, 'Request limit exceeded');
  if (link && hasJustDeclined(link)) refuse(414, declinedMessage(link.rejects, person.name));
  return person;
}

/** Family links: who can see whose holdings. */
export const family = new Hono()
  .get('/:userId/getChildren', c =>
    c.json({ families: familyLinksOf('parentId', requireOwner(c, 'userId').id, accepted).map(childOf) }),
  )
  .get('/:userId/getParents', c =>
    c.json({ parents: familyLinksOf('childId', requireOwner(c, 'userId').id, accepted).map(parentOf) }),
  )
  .get('/:userId/getPendingRequests', c =>
    c.json({ parents: familyLinksOf('childId', requireOwner(c, 'userId').id, pending).map(parentOf) }),
  )
  .get('/:userId/getSentRequestsPending', c =>
    c.json({
      families: familyLinksOf('parentId', requireOwner(c, 'userId').id, pending, declined).map(sentRequest),
    }),
  )
  .post('/:userId/approveRejectFamilyRequest', async c => {
    const { id } = requireOwner(c, 'userId');
    const { parentId, isApproved } = await bodyOf<{ parentId: number; isApproved: boolean }>(c);
    const link = linkBetween(parentId, id);
    if (link?.status !== pending) refuse(400, 'This request is no longer open.');
    if (isApproved) link.status = accepted;
    else decline(link);
    return done(c);
  })
  .post('/:userId/removeChild', async c => {
    const { id } = requireOwner(c, 'userId');
    const { childId } = await bodyOf<{ childId: number }>(c);
    removeLink(linkBetween(id, childId) ?? refuse(400, 'This member has left your family already.'));
    return done(c);
  })
  .post('/:userId/removeParent', async c => {
    const { id } = requireOwner(c, 'userId');
    const { parentId } = await bodyOf<{ parentId: number }>(c);
    removeLink(linkBetween(parentId, id) ?? refuse(400, 'You have left this family already.'));
    return done(c);
  })
  .post('/:userId/sendRequestforFamilyAddition', async c => {
    const { id } = requireOwner(c, 'userId');
    const { userCode } = await bodyOf<{ userCode: string }>(c);
    requestFamilyLink(id, personToAsk(id, userCode).id);
    return done(c);
  });
