import { useState } from 'react';
import { after } from '#/core/clock';
import { currentPlace, navigate } from '#/core/navigation';
import { presence } from '#/core/presence';
import { showErrorToast } from '#/core/toasts';
import { getZtrRedirection } from './api';

/** How long the notice shows that says where the customer is going. */
const NOTICE = 3000;

/**
 * Opens one of the broking arm's pages, after a short notice: `isRedirecting` shows the `RedirectingBox`. Customers who
 * hold nothing there are offered an account.
 */
export function useBrokingPage(tag: string, holdingStatementData: unknown[] | null = null) {
  const [isRedirecting, setIsRedirecting] = useState(false);
  const open = () => {
    if (isRedirecting) return;
    const isHere = currentPlace();
    const isIn = presence();
    setIsRedirecting(true);
    after(NOTICE, async () => {
      const uri = await getZtrRedirection(tag);
      setIsRedirecting(false);
      // The customer may have moved on, or another one may be signed in.
      if (!isHere() || !isIn()) return;
      if (uri) navigate('web_view', { uri, ztrRedirect: true, holdingStatementData, tag });
      else showErrorToast('common.errors.general_error');
    });
  };
  return { isRedirecting, open };
}
