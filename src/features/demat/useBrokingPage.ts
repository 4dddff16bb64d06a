import { useState } from 'react';
import { after } from '#/core/clock';
import { getCurrentRoute, navigate } from '#/core/navigation';
import { presence } from '#/core/presence';
import { showErrorToast } from '#/core/toasts';
import { getZtrRedirection } from './api';

/** Time to read where the customer is being taken. */
const NOTICE = 3000;

/**
 * Opens one of the broking arm's pages. `isRedirecting` shows the `RedirectingBox`. Whoever holds nothing with the
 * broking arm is offered an account there.
 */
export function useBrokingPage(tag: string, holdingStatementData: unknown[] | null = null) {
  const [isRedirecting, setIsRedirecting] = useState(false);
  const open = () => {
    if (isRedirecting) return;
    const place = getCurrentRoute();
    const isIn = presence();
    setIsRedirecting(true);
    after(NOTICE, async () => {
      const uri = await getZtrRedirection(tag);
      setIsRedirecting(false);
      // The customer may have gone elsewhere in the meantime, or the next one may be here.
      if (getCurrentRoute() !== place || !isIn()) return;
      if (uri) navigate('web_view', { uri, ztrRedirect: true, holdingStatementData, tag });
      else showErrorToast('common.errors.general_error');
    });
  };
  return { isRedirecting, open };
}
