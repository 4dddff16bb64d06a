import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import WebView, { type WebViewMessageEvent } from 'react-native-webview';
import { isAndroid, selectedBaseUrl } from './build';
import { KeyboardAvoidingView } from './keyboard';
import { fromSandbox, toSandbox } from './sandboxPages';
import { openUrl } from './urls';

/** A text that a page has posted to the app, and the address of that page: anybody's page can post anything. */
export interface PageMessage {
  data: string;
  url: string;
}

export interface WebPageProps {
  /** An address, or a page as the bank wrote it. */
  source: { uri: string } | { html: string };
  /** Runs in the page once it has loaded; an iPhone runs it only for who listens with `onMessage`. A browser keeps it out. */
  injectJs?: string;
  onMessage?: (message: PageMessage) => void;
  /** Hears of each address that the page moves on to. */
  onAddress?: (address: string) => void;
  onLoadEnd?: () => void;
  /** Hears why the page can't be loaded. */
  onFailure?: (reason: string) => void;
  /** Takes the page's place when it can't be loaded. */
  failure?: ReactNode;
}

/**
 * A page of the web inside the app. It can't reach the phone's files. Each visit begins afresh: a bank or partner that knew
 * the last visitor by a cookie would take the phone's next customer for them.
 */
export function WebPage({
  source,
  injectJs,
  onMessage,
  onAddress,
  onLoadEnd,
  onFailure,
  failure,
}: WebPageProps) {
  const page = useRef<WebView<object>>(null);
  const [isGone, setIsGone] = useState(false);
  /** A phone that is short of memory ends pages, mostly while the customer looks for a code in another app. */
  const giveUp = () => {
    setIsGone(true);
    onFailure?.('ended by the phone');
    onLoadEnd?.();
  };
  /** Pages have one window: what would open another goes on in it. */
  const openHere = (address: string) => {
    if (isPage(address)) page.current?.injectJavaScript(`location.href = ${JSON.stringify(address)}`);
    else leaveToPhone(address);
  };
  if (isGone) return <View style={styles.fill}>{failure}</View>;
  return (
    // An iPhone's pages make room for the keyboard by themselves.
    <KeyboardAvoidingView behavior="padding" automaticOffset enabled={isAndroid} style={styles.fill}>
      <WebView
        ref={page}
        source={
          'uri' in source
            ? { uri: toSandbox(source.uri) }
            : { html: source.html, baseUrl: new URL(selectedBaseUrl).origin }
        }
        startInLoadingState
        allowFileAccess={false}
        injectedJavaScript={injectJs}
        incognito
        cacheMode="LOAD_NO_CACHE"
        originWhitelist={EVERY_ORIGIN}
        onShouldStartLoadWithRequest={({ url }) => isPage(url) || leaveToPhone(url)}
        // An iPhone asks the above for these, too. Android would hand them to the browser, and the app's own links to the app.
        onOpenWindow={isAndroid ? ({ nativeEvent }) => openHere(nativeEvent.targetUrl) : undefined}
        onMessage={onMessage && heardBy(onMessage)}
        onNavigationStateChange={({ url }) => onAddress?.(fromSandbox(url))}
        onLoadEnd={onLoadEnd}
        onError={({ nativeEvent }) => onFailure?.(nativeEvent.description)}
        renderError={() => <View style={styles.failure}>{failure}</View>}
        onRenderProcessGone={giveUp}
        onContentProcessDidTerminate={giveUp}
      />
    </KeyboardAvoidingView>
  );
}

/** Otherwise the library first asks the phone whether it can call or write mails, and phones don't tell. */
const EVERY_ORIGIN = ['*'];

const isPage = (address: string) => /^(https?|about):/i.test(address);

/**
 * A call, a mail, another app. This app's own links are not for pages: one could take the customer, without a touch, out of
 * the form that they are filling in.
 */
function leaveToPhone(address: string) {
  if (!/^plenvia:/i.test(address)) openUrl(address);
  return false;
}

/** A page that nobody listens to has no way to the app at all. */
const heardBy =
  (hear: (message: PageMessage) => void) =>
  ({ nativeEvent: { data, url } }: WebViewMessageEvent) =>
    hear({ data, url: fromSandbox(url) });

const styles = StyleSheet.create({
  fill: { flex: 1 },
  failure: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
});
