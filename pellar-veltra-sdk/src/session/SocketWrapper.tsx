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
import { consentUrl } from '../settings/config';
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

  const start = useEffectEvent(async (signal: AbortSignal) => {
    app.setLoading(true);
    try {
      const { webToken, ...settings } = await loadSettings(app.user, app.flow, sdk.language);
      if (signal.aborted) return;
      if (settings.consentHandle !== undefined) app.setConsentHandle(settings.consentHandle);
      if (settings.commonMisc) sdk.setCommonMisc(settings.commonMisc);
      if (settings.approvedAccounts) app.setApprovedAccounts(settings.approvedAccounts);
      sdk.setTranslations({ ...strings, ...settings.translations });
      app.setBankList(settings.bankList);
      const cookie = await fetchCookie(webToken);
      if (signal.aborted) return;
      webSocketManager.connect(
        consentUrl('ws'),
        cookie,
        () => {
          app.setIsConnected(true);
          app.setLoading(false);
        },
        reason => fail('api', 'WebSocket-onSocketError', reason),
        reason => fail('sessionExpired', 'WebSocket-onSocketClose', reason),
      );
    } catch (error) {
      if (signal.aborted) return;
      if (!(error instanceof StartError)) return fail('api', 'WebSocket', error as Error);
      fail('api', 'Initialization Failed', { message: error.message, ...error.details });
    }
  });

  const end = useEffectEvent(() => exitSdk(app.consentApproved, app.user));

  useEffect(() => {
    // Done when a visit begins, not when one ends: its report may still be running then, and needs the refreshed token.
    clearRefreshedTokens();
    const controller = new AbortController();
    start(controller.signal);
    const stopListening = onHardwareBack(() => {
      Navigation.back();
      return true;
    });
    return () => {
      controller.abort();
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
  const defaultPosition = {
    position: 'absolute',
    top: top + scale(55),
    left: scale(20),
    right: scale(20),
  } as const;
  return (
    <LiveRegion announcement={toast.message || undefined} style={style ?? defaultPosition}>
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
