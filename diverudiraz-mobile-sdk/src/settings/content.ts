import {
  array,
  boolean,
  dictionary,
  type Infer,
  number,
  object,
  type Parser,
  required,
  string,
} from '#/core/schema';

/** What the content service can change without an update of the app. */
export const CmsCommonMisc = object({
  /** The kinds of event that are logged. */
  logging: array(required(string)),
  features: object({
    showFetchFailed: boolean,
    notificationCardIcon: boolean,
    showDematPercentageChange: boolean,
  }),
  /** Colours by category, and by kind of account. */
  spendCategories: dictionary(string),
  others: dictionary(string),
  portfolioAnalyser: object({ trend: string, trendGrid: string, marketCap: dictionary(string) }),
  feedbackForm: object({
    declineConsent: object({
      question: string,
      options: array(object({ key: required(string), value: required(string) })),
      otherOptionMaxLength: number,
    }),
  }),
});
export type CmsCommonMisc = Infer<typeof CmsCommonMisc>;

/** A number may arrive as a string. "10" is newer than "9". */
const version: Parser<number | string> = value => number(value) ?? string(value);

export const ContentVersion = object({ contentVersion: version });
export type ContentVersion = Infer<typeof ContentVersion>;
