import { pause } from '#/core/clock';
import { currentPlace, navigate } from '#/core/navigation';
import { presence } from '#/core/presence';
import { showErrorToast } from '#/core/toasts';
import { useAlone } from '#/core/useAlone';
import { getZtrRedirection } from './api';

/** How long the notice shows that says where the customer is going. */
const NOTICE = 3000;

/**
 * Opens one of the broking arm's pages, after a short notice: `isRedirecting` shows the `RedirectingBox`. Customers who
 * hold nothing there are offered an account.
 */
export function useBrokingPage(tag: string, holdingStatementData: unknown[] | null = null) {
  const [open, isRedirecting] = useAlone(async () => {
    const isHere = currentPlace();
    const isIn = presence();
    await pause(NOTICE);
    const uri = await getZtrRedirection(tag);
    // The customer may have moved on, or another one may be signed in.
    if (!isHere() || !isIn()) return;
    if (uri) navigate('web_view', { uri, ztrRedirect: true, holdingStatementData, tag });
    else showErrorToast('common.errors.general_error');
  });
  return { isRedirecting, open };
}
