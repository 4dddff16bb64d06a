import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { RefusedError } from '#/core/errors';

const { pages } = analyticsKeys;

/** The possible outcomes of an invitation by the bank's codes, with their analytics pages. */
export const outcomePages = {
  sent: pages.Success_Screen_Request_Send,
  411: pages.Error_Screen_Request_limit_exceeded,
  412: pages.Error_Screen_Linked_Family_Member_Not_Found,
  413: pages.Error_Screen_There_is_an_active_request_for_this_Customer,
  414: pages.Error_Screen_Request_Declined,
  415: pages.Error_Screen_Member_already_exists,
  416: pages.Error_Screen_Cant_Add_Yourself,
  417: pages.Error_Screen_Request_revoked,
  failed: pages.Error_Screen_Generic,
};

export type FamilyRequestOutcome = keyof typeof outcomePages;

/**
 * The bank's refusals have a code. Everything else is a general failure, even with the same HTTP status: other servers
 * on the way to the bank use these, too.
 */
export function familyRequestOutcomeOf(error: unknown): FamilyRequestOutcome {
  const code = error instanceof RefusedError && error.statusCode;
  return code && code in outcomePages ? (code as FamilyRequestOutcome) : 'failed';
}
