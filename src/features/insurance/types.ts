import { array, boolean, type Infer, number, object, required, string, withDefault } from '#/core/schema';

/** A line of business: life, health, motor … */
export const InsuranceLob = object({
  id: required(number),
  name: string,
  subText: string,
  /** The URL of an SVG, like those of the other pictures. */
  imageUrl: string,
});
export type InsuranceLob = Infer<typeof InsuranceLob>;

export const InsuranceCategory = object({
  id: required(number),
  lobId: number,
  name: string,
  title: string,
  description: string,
  imageUrl: string,
  isTrending: boolean,
});
export type InsuranceCategory = Infer<typeof InsuranceCategory>;

export const InsuranceHomeData = object({
  title: string,
  description: string,
  tip: string,
  lobList: required(withDefault([], array(InsuranceLob))),
  categories: required(withDefault([], array(InsuranceCategory))),
});
export type InsuranceHomeData = Infer<typeof InsuranceHomeData>;

export const InsuranceProduct = object({
  id: required(number),
  name: string,
  /** "By Acme Life": the insurer's name starts after three characters. */
  title: string,
  descriptions: array(string),
  categoryName: string,
  imageUrl: string,
  insurerId: number,
});
export type InsuranceProduct = Infer<typeof InsuranceProduct>;

export const InsuranceProductList = object({
  products: required(withDefault([], array(InsuranceProduct))),
  /** Another line. Its categories are suggested below the products. */
  suggestedLob: number,
  suggestedLobDesciption: string,
  suggestedText: string,
});
export type InsuranceProductList = Infer<typeof InsuranceProductList>;

/** `logoId` is "insurer_" and the insurer's id. `logo` is SVG text. */
export const InsurerLogo = object({ logoId: required(string), logo: required(string) });
export type InsurerLogo = Infer<typeof InsurerLogo>;

export const InsurerOption = object({ id: required(number), name: required(string) });
export type InsurerOption = Infer<typeof InsurerOption>;

export const InsuranceKnowMore = object({ signedUrl: required(string) });
export type InsuranceKnowMore = Infer<typeof InsuranceKnowMore>;

export const InsuranceRedirection = object({ status: string, ntbUser: boolean, redirectUrl: string });
export type InsuranceRedirection = Infer<typeof InsuranceRedirection>;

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
