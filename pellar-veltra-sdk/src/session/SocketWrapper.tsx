import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LiveRegion } from '#/components/LiveRegion';
import { useSdkTheme } from '#/components/packages/theme';
import { onHardwareBack } from '#/platform/hardwareBack';
import { errorEvent } from '../events/events';
import type { ErrorKind } from '../kit/ErrorPage';
import { renderIcon } from '../kit/renderIcon';
import { SafeArea } from '../kit/SafeArea';
import { Toast } from '../kit/Toast';
import { Navigation } from '../navigation/Navigation';
import { consentAddress } from '../settings/config';
import { strings } from '../settings/strings';
import { webSocketManager } from '../socket/WebSocketManager';
import { useAppContext } from '../state/AppContext';
import { useSdkContext } from '../state/SdkContext';
import { exitSdk } from './exitSdk';
import { fetchCookie, loadSettings, StartError } from './loadSettings';
import { clearRefreshedTokens } from './tokenRefresh';

/**
 * Starts the session with the aggregator, shows an error page if it breaks off, and ends it when the package closes.
 */
export function SocketWrapper({ children }: { children: ReactNode }) {
  const app = useAppContext();
  const sdk = useSdkContext();
  const [errorType, setErrorType] = useState<ErrorKind>();

  const fail = (type: ErrorKind, event: string, data?: object | string) => {
    errorEvent(event, data);
    setErrorType(type);
    app.setLoading(false);
  };

  const start = useEffectEvent(async (life: AbortSignal) => {
    app.setLoading(true);
    try {
      const { webToken, ...found } = await loadSettings(app.user, app.flow, sdk.language);
      if (life.aborted) return;
      if (found.consentHandle !== undefined) app.setConsentHandle(found.consentHandle);
      if (found.commonMisc) sdk.setCommonMisc(found.commonMisc);
      if (found.approvedAccounts) app.setApprovedAccounts(found.approvedAccounts);
      sdk.setTranslations({ ...strings, ...found.translations });
      app.setBankList(found.bankList);
      const cookie = await fetchCookie(webToken);
      if (life.aborted) return;
      webSocketManager.connect(
        consentAddress('ws'),
        cookie,
        () => {
          app.setIsConnected(true);
          app.setLoading(false);
        },
        why => fail('api', 'WebSocket-onSocketError', why),
        why => fail('sessionExpired', 'WebSocket-onSocketClose', why),
      );
    } catch (error) {
      if (life.aborted) return;
      if (!(error instanceof StartError)) return fail('api', 'WebSocket', error as Error);
      fail('api', 'Initialization Failed', { message: error.message, ...error.details });
    }
  });

  const end = useEffectEvent(() => exitSdk(app.consentApproved, app.user));

  useEffect(() => {
    // Done when a visit begins, not when one ends: its report may still be running then, and needs the refreshed token.
    clearRefreshedTokens();
    const life = new AbortController();
    start(life.signal);
    const stopListening = onHardwareBack(() => {
      Navigation.back();
      return true;
    });
    return () => {
      life.abort();
      stopListening();
      end();
    };
  }, []);

  if (errorType) return <SafeArea apiError errorType={errorType} retry={Navigation.back} />;
  return (
    <>
      {children}
      <GlobalToast />
    </>
  );
}

function GlobalToast() {
  const { toastConfig, hideToast } = useAppContext();
  const { theme, scale } = useSdkTheme();
  const { top } = useSafeAreaInsets();
  const { primaryIcon, secondaryIcon, style, ...toast } = toastConfig;
  const place = {
    position: 'absolute',
    top: top + scale(55),
    left: scale(20),
    right: scale(20),
  } as const;
  return (
    <LiveRegion words={toast.message || undefined} style={style ?? place}>
      <Toast
        {...toast}
        primaryIcon={renderIcon(theme.dark, primaryIcon)}
        secondaryIcon={renderIcon(theme.dark, secondaryIcon)}
        textStyle={theme.style.paragraph.xsmall}
        dismiss={hideToast}
      />
    </LiveRegion>
  );
}
