import { useEffect } from 'react';
import { useHandleAdobeEvents } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { navigate } from '#/core/navigation';

/** The way from a page that shows a guest nothing to an account. */
export function useSignUp(page: string) {
  const { handlePageLoadEvent, handleClickEvent } = useHandleAdobeEvents(page);
  useEffect(handlePageLoadEvent, []);
  return () => {
    handleClickEvent(analyticsKeys.cta.SignUpLogIn);
    navigate('auth', { screen: 'signUp' });
  };
}
