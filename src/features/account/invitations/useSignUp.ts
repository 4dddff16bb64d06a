import { usePageLoad } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { navigate } from '#/core/navigation';

/** The way from a page that shows a guest nothing to an account. */
export function useSignUp(page: string) {
  const { handleClickEvent } = usePageLoad(page);
  return () => {
    handleClickEvent(analyticsKeys.cta.SignUpLogIn);
    navigate('auth', { screen: 'signUp' });
  };
}
