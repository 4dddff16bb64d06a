import { useEffect, useRef } from 'react';
import { sleep } from '#/core/clock';
import { useAsyncLock } from '#/core/hooks/useAsyncLock';
import { navigate, sameScreenCheck } from '#/core/navigation/navigation';
import { sameUserCheck } from '#/core/session/sameUserCheck';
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
  const [open, isRedirecting] = useAsyncLock(async () => {
    const isSameScreen = sameScreenCheck();
    const isSameUser = sameUserCheck();
    await sleep(NOTICE_DURATION);
    const uri = await getZtrRedirection(tag);
    // The customer may have moved on, or another one may be signed in.
    if (!isSameScreen() || !isSameUser()) return;
    if (!uri) return showErrorToast('common.errors.general_error');
    navigate('web_view', { uri, ztrRedirect: true, holdingStatementData: latestHoldings.current, tag });
  });
  return { isRedirecting, open };
}
