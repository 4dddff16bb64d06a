/** A weekly article of the bank, as a PDF. */
export interface TopOfMindArticle {
  id?: number;
  title?: string;
  /** DD-MM-YYYY */
  feedDate?: string;
  isNew?: boolean;
  badge?: string;
  url?: string;
}

export interface TopOfMindPayload {
  /** In the order in which they show. */
  signedUrls?: TopOfMindArticle[];
  pageParams?: { discovery_page_subheading?: string };
}
