import { PageHeader } from '#/components/global/bars/PageHeader';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { usePageLoadPerVisit } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useParams } from '#/core/navigation/navigation';
import { PdfDocument } from './PdfDocument';

/** The screen that shows an article. */
export function PDFViewScreen() {
  const { params: { title, url } = {} } = useParams<'pdf_View_screen'>();
  usePageLoadPerVisit(analyticsKeys.pages.top_of_mind_pdf_view_page);
  return (
    <ScreenFrame isList header={<PageHeader title={title} />}>
      <PdfDocument address={url} title={title} />
    </ScreenFrame>
  );
}
