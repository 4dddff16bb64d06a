import {
  array,
  boolean,
  defaultToEmpty,
  type Infer,
  number,
  object,
  required,
  string,
  withDefault,
} from '#/core/schema';

/** A weekly article of the bank, as a PDF. */
export const TopOfMindArticle = object({
  id: number,
  title: string,
  /** DD-MM-YYYY */
  feedDate: string,
  isNew: boolean,
  badge: string,
  url: string,
});
export type TopOfMindArticle = Infer<typeof TopOfMindArticle>;

export const TopOfMindPayload = defaultToEmpty(
  object({
    /** In display order. */
    signedUrls: required(withDefault([], array(TopOfMindArticle))),
    pageParams: object({ discovery_page_subheading: string }),
  }),
);
export type TopOfMindPayload = Infer<typeof TopOfMindPayload>;
