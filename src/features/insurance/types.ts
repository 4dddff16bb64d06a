import { absentAs, flag, list, needed, number, type Read, record, text } from '#/core/records';

/** A line of business: life, health, motor … */
export const InsuranceLob = record({
  id: needed(number),
  name: text,
  subText: text,
  /** The address of an SVG, like the other pictures. */
  imageUrl: text,
});
export type InsuranceLob = Read<typeof InsuranceLob>;

export const InsuranceCategory = record({
  id: needed(number),
  lobId: number,
  name: text,
  title: text,
  description: text,
  imageUrl: text,
  isTrending: flag,
});
export type InsuranceCategory = Read<typeof InsuranceCategory>;

export const InsuranceHomeData = record({
  title: text,
  description: text,
  tip: text,
  lobList: needed(absentAs([], list(InsuranceLob))),
  categories: needed(absentAs([], list(InsuranceCategory))),
});
export type InsuranceHomeData = Read<typeof InsuranceHomeData>;

export const InsuranceProduct = record({
  id: needed(number),
  name: text,
  /** "By Acme Life": the insurer's name starts after three characters. */
  title: text,
  descriptions: list(text),
  categoryName: text,
  imageUrl: text,
  insurerId: number,
});
export type InsuranceProduct = Read<typeof InsuranceProduct>;

export const InsuranceProductList = record({
  products: needed(absentAs([], list(InsuranceProduct))),
  /** Another line. Its categories are suggested below the products. */
  suggestedLob: number,
  suggestedLobDesciption: text,
  suggestedText: text,
});
export type InsuranceProductList = Read<typeof InsuranceProductList>;

/** `logoId` is "insurer_" and the insurer's id. `logo` is SVG text. */
export const InsurerLogo = record({ logoId: needed(text), logo: needed(text) });
export type InsurerLogo = Read<typeof InsurerLogo>;

export const InsurerOption = record({ id: needed(number), name: needed(text) });
export type InsurerOption = Read<typeof InsurerOption>;

export const InsuranceKnowMore = record({ signedUrl: needed(text) });
export type InsuranceKnowMore = Read<typeof InsuranceKnowMore>;

export const InsuranceRedirection = record({ status: text, ntbUser: flag, redirectUrl: text });
export type InsuranceRedirection = Read<typeof InsuranceRedirection>;

export type ProductChoice = Pick<InsuranceProduct, 'id' | 'title'>;

export type InsuranceDetailsParams = {
  /** The category to open. Undefined for the whole line. */
  item?: Pick<InsuranceCategory, 'id'>;
  /** The categories of the line, to choose from. */
  categories?: InsuranceCategory[];
  isComingFromViewAll?: boolean;
  selectedLobId?: number;
  titleName?: string;
  /** The product that a guest wanted to buy before they signed up. */
  chosen?: ProductChoice;
};
