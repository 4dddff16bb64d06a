import { Hono } from 'hono';
import type { FamilyChildLink } from '#/features/family/types';
import { bank, bodyOf, owner } from '../bank.ts';
import { relatives } from '../data/portfolios.ts';
import { portfolioOf } from '../records/portfolio.ts';
import { refuse } from '../refusal.ts';

const childLink = (childId: number): FamilyChildLink => {
  const name = [...relatives, ...bank.customers].find(({ id }) => id === childId)?.name;
  return { childId, childAppUser: { name } };
};

/** Who may see whose holdings. */
export const family = new Hono()
  .get('/:userId/getChildren', c =>
    c.json({ families: portfolioOf(owner(c, 'userId').id).children.map(childLink) }),
  )
  .get('/:userId/getParents', c => c.json({ parents: portfolioOf(owner(c, 'userId').id).parents }))
  .get('/:userId/getPendingRequests', c => c.json({ parents: portfolioOf(owner(c, 'userId').id).requests }))
  .post('/:userId/approveRejectFamilyRequest', async c => {
    const account = portfolioOf(owner(c, 'userId').id);
    const { parentId, isApproved } = await bodyOf<{ parentId: number; isApproved: boolean }>(c);
    const request = account.requests.find(one => one.parentId === parentId);
    if (!request) refuse(400, 'This request is no longer open.');
    account.requests = account.requests.filter(one => one !== request);
    if (isApproved) account.parents.push(request);
    return c.json({ success: true });
  });
