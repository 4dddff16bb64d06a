import { needed, number, orNull, type Read, record, text } from '#/core/records';

/** Someone who may see this customer's holdings, or asks to. */
export const FamilyParentLink = record({
  parentId: needed(number),
  parentAppUser: record({ name: text }),
});
export type FamilyParentLink = Read<typeof FamilyParentLink>;

/** Someone whose holdings this customer may see. */
export const FamilyChildLink = record({
  childId: needed(number),
  childAppUser: record({ name: text }),
});
export type FamilyChildLink = Read<typeof FamilyChildLink>;

export const REQUEST_STATUS = { pending: 1, declined: 3 };

/** Someone whom this customer has asked for access to their holdings. */
export const SentRequest = record({
  childId: needed(number),
  childAppUser: record({ name: text }),
  /** One of REQUEST_STATUS. Others aren't shown. */
  familyRequestStatus: number,
  numberOfRejects: orNull(text),
  lastRejectDate: text,
});
export type SentRequest = Read<typeof SentRequest>;
