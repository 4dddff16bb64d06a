/** Someone who may see this customer's holdings, or asks to. */
export interface FamilyParentLink {
  parentId: number;
  parentAppUser?: { name?: string };
}

/** Someone whose holdings this customer may see. */
export interface FamilyChildLink {
  childId: number;
  childAppUser?: { name?: string };
}
