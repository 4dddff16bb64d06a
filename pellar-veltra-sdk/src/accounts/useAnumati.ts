import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { after } from '#/core/clock';
import { generateConsentHandles } from '../backend/calls';
import { errorPageFor } from '../backend/fetchService';
import type { ErrorKind } from '../kit/ErrorPage';
import { Navigation } from '../navigation/Navigation';
import routes from '../navigation/routes';
import type { WebEvent } from '../screens/Web';
import { useExitSdk } from '../session/useExitSdk';
import { useRequests } from '../session/useRequests';
import { AppConfig } from '../settings/config';
import { AccountAgg } from '../settings/constants';
import { useAppContext } from '../state/AppContext';

/** The messages that end the visit to the page. Only the first one means consent. */
const OUTCOMES = ['onSuccess', 'onError', 'onCancel', 'onConsentRejected'];

/** Gives the customer time to read the outcome before the package closes. */
const READING_TIME = 3000;

/** The origin of an HTTPS URL. Other URLs can't be trusted, so they have none. */
const originOf = (url: string) => /^https:\/\/[^/?#]+/.exec(url)?.[0];

/**
 * Some banks are reached through a second aggregator. The customer gives consent on its web page, which ends the visit.
 */
export function useAnumati() {
  const { user, flow, setConsentApproved, whileLoading } = useAppContext();
  const { call } = useRequests();
  const exit = useExitSdk();
  const openedUrl = useRef('');
  const [hasEnded, setHasEnded] = useState(false);

  const handleMessage = useEffectEvent(({ nativeEvent: { data, url } }: WebEvent) => {
    if (!OUTCOMES.includes(data)) return;
    // Otherwise any page that the customer gets to could claim success.
    const trusted = [originOf(openedUrl.current), ...AppConfig.anumatiOrigins];
    if (data === 'onSuccess' && trusted.includes(originOf(url))) setConsentApproved(true);
    setHasEnded(true);
  });
  useEffect(() => {
    const subscription = DeviceEventEmitter.addListener('webEvent', handleMessage);
    return () => subscription.remove();
  }, []);

  const close = useEffectEvent(() => exit());
  useEffect(() => {
    if (hasEnded) return after(READING_TIME, close);
  }, [hasEnded]);

  /** Opens the page. If there is none, resolves with the error page to show instead. */
  return async (): Promise<ErrorKind | undefined> => {
    const request = generateConsentHandles(user.token, 1, user.signedInUser, flow, AccountAgg.ANUMATI);
    const result = await whileLoading(call(request));
    if (!result.success) return errorPageFor(result);
    const { redirectURL: uri = '' } = result.data.payload;
    if (!originOf(uri)) return 'api';
    openedUrl.current = uri;
    Navigation.navigate(routes.WEB, { params: { uri, appBar: true } });
  };
}
