import { PageHeader } from '#/components/global/bars/PageHeader';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useOnNavigationFocus, useParams } from '#/core/navigation/navigation';
import { PdfDocument } from './PdfDocument';

/** The screen that shows an article. */
export function PDFViewScreen() {
  const { params: { title, url } = {} } = useParams<'pdf_View_screen'>();
  const { handlePageLoadEvent } = useHandleAdobeEvents(analyticsKeys.pages.top_of_mind_pdf_view_page);
  useOnNavigationFocus(handlePageLoadEvent);
  return (
    <ScreenFrame isList header={<PageHeader title={title} />}>
      <PdfDocument address={url} title={title} />
    </ScreenFrame>
  );
}
