import { array, type Parser, withDefault } from '#/core/schema';
import type { SocketReply } from '../socket/messages';

/** The accounts in a field of an answer. Null if the request was refused, undefined if there is no answer. */
export function accountsIn<Account>(
  reply: SocketReply | undefined,
  field: 'DiscoveredAccounts' | 'LinkedAccounts',
  parse: Parser<Account>,
): Account[] | null | undefined {
  if (!reply) return undefined;
  const { status, [field]: accounts } = reply.payload;
  if (status === 'RECORD-NOT-FOUND') return [];
  if (status !== 'SUCCESS') return null;
  return withDefault([], array(parse))(accounts) ?? null;
}
