import type { PdfPagesProps } from './PdfPages';

/** The browser's own viewer. */
export const PdfPages = ({ uri, title }: PdfPagesProps) => (
  <iframe title={title} src={`${uri}#toolbar=0&view=FitH`} style={{ flex: 1, width: '100%', border: 0 }} />
);
