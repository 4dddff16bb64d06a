import { useEffect, useRef } from 'react';
import { sleep } from '#/core/clock';
import { useBankLookup } from '#/core/hooks/useBankCall';
import { pushOnce } from '#/core/navigation/navigation';
import { showErrorToast } from '#/core/toasts';
import { getZtrRedirection } from './api';

/** How long the notice about the redirect is shown. */
const NOTICE_DURATION = 3000;

/**
 * Opens one of the broking arm's pages, after a short notice: `isRedirecting` shows the `RedirectingBox`. Customers who
 * hold nothing there are offered an account.
 */
export function useBrokingPage(tag: string, holdingStatementData: unknown[] | null = null) {
  // The list may arrive while the notice is shown.
  const latestHoldings = useRef(holdingStatementData);
  useEffect(() => {
    latestHoldings.current = holdingStatementData;
  }, [holdingStatementData]);
  const [open, isRedirecting] = useBankLookup(async () => {
    await sleep(NOTICE_DURATION);
    const uri = await getZtrRedirection(tag);
    if (!uri) return () => showErrorToast('common.errors.general_error');
    const params = { uri, ztrRedirect: true, holdingStatementData: latestHoldings.current, tag };
    return () => pushOnce('web_view', params);
  });
  return { isRedirecting, open };
}
