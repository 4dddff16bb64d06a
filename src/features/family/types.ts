import { needed, number, type Read, record, text } from '#/core/records';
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
