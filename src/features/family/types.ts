import { type Infer, nullable, number, object, required, string } from '#/core/schema';

/** Someone who may see this customer's holdings, or asks to. */
export const FamilyParentLink = object({
  parentId: required(number),
  parentAppUser: object({ name: string }),
});
export type FamilyParentLink = Infer<typeof FamilyParentLink>;

/** Someone whose holdings this customer may see. */
export const FamilyChildLink = object({
  childId: required(number),
  childAppUser: object({ name: string }),
});
export type FamilyChildLink = Infer<typeof FamilyChildLink>;

export const REQUEST_STATUS = { pending: 1, declined: 3 };

/** Someone whom this customer has asked for access to their holdings. */
export const SentRequest = object({
  childId: required(number),
  childAppUser: object({ name: string }),
  /** One of REQUEST_STATUS. Others aren't shown. */
  familyRequestStatus: number,
  numberOfRejects: nullable(string),
  lastRejectDate: string,
});
export type SentRequest = Infer<typeof SentRequest>;
