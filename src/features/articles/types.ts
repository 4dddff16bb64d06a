import { absentAs, flag, list, needed, number, orEmpty, type Read, record, text } from '#/core/records';

/** A weekly article of the bank, as a PDF. */
export const TopOfMindArticle = record({
  id: number,
  title: text,
  /** DD-MM-YYYY */
  feedDate: text,
  isNew: flag,
  badge: text,
  url: text,
});
export type TopOfMindArticle = Read<typeof TopOfMindArticle>;

export const TopOfMindPayload = orEmpty(
  record({
    /** In the order in which they show. */
    signedUrls: needed(absentAs([], list(TopOfMindArticle))),
    pageParams: record({ discovery_page_subheading: text }),
  }),
);
export type TopOfMindPayload = Read<typeof TopOfMindPayload>;
