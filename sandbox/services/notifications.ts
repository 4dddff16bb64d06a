import { Hono } from 'hono';
import type { CommunicationMatrixEntry, Modes } from '#/features/account/notifications/api';
import { bodyOf, requireOwner, serviceState } from '../bank.ts';
import { done } from '../briefReplies.ts';
import { refuse } from '../refusal.ts';

const entry = (subCategory: string, description: string, modes: [boolean, boolean, boolean]) => ({
  communicationTopic: { subCategory, description },
  modePush: modes[0],
  modeEmail: modes[1],
  modeSms: modes[2],
});

const matrixOf = (accountId: number) =>
  serviceState('notifications', accountId, (): CommunicationMatrixEntry[] => [
    entry('Orders', 'When an order is placed, carried out or rejected', [true, true, true]),
    entry('Systematic plans', 'Before an instalment is due', [true, true, false]),
    entry('Market news', '', [false, true, false]),
  ]);

/** The settings for notifications: which kinds of message are sent through which channel. */
export const notifications = new Hono()
  .get('/:accountId/fetchCommunicationMatrixByAccountId', c =>
    c.json(matrixOf(requireOwner(c, 'accountId').accountId!)),
  )
  .put('/:accountId/modeOfNotificationByAccountId', async c => {
    const matrix = matrixOf(requireOwner(c, 'accountId').accountId!);
    const { subCategory, ...modes } = await bodyOf<Modes & { subCategory: string }>(c);
    const kind = matrix.find(({ communicationTopic }) => communicationTopic.subCategory === subCategory);
    Object.assign(kind ?? refuse(400, 'We don’t send such messages.'), modes);
    return done(c);
  });
