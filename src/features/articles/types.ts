import { absentAs, flag, list, needed, number, type Read, record, text } from '#/core/records';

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

const Articles = record({
  /** In the order in which they show. */
  signedUrls: needed(absentAs([], list(TopOfMindArticle))),
  pageParams: record({ discovery_page_subheading: text }),
});

export const TopOfMindPayload = absentAs({ signedUrls: [] }, Articles);
export type TopOfMindPayload = Read<typeof TopOfMindPayload>;
