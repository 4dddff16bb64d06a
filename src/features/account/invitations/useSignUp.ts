import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';

/** Opens the sign-up, from a page that has nothing to show to a guest. */
export function useSignUp(page: string) {
  const { handleClickEvent } = usePageLoad(page);
  return () => {
    handleClickEvent(analyticsKeys.cta.SignUpLogIn);
    pushOnce('auth', { screen: 'signUp' });
  };
}
