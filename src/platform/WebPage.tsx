import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import WebView, { type WebViewMessageEvent } from 'react-native-webview';
import { selectedBaseUrl } from './build';
import { fromSandbox, toSandbox } from './sandboxPages';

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
export const WebPage = ({
  source,
  injectJs,
  onMessage,
  onAddress,
  onLoadEnd,
  onFailure,
  failure,
}: WebPageProps) => (
  <View style={styles.fill}>
    <WebView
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
      onMessage={onMessage && heardBy(onMessage)}
      onNavigationStateChange={({ url }) => onAddress?.(fromSandbox(url))}
      onLoadEnd={onLoadEnd}
      onError={({ nativeEvent }) => onFailure?.(nativeEvent.description)}
      renderError={() => <View style={styles.failure}>{failure}</View>}
    />
  </View>
);

/** A page that nobody listens to has no way to the app at all. */
const heardBy =
  (hear: (message: PageMessage) => void) =>
  ({ nativeEvent: { data, url } }: WebViewMessageEvent) =>
    hear({ data, url: fromSandbox(url) });

const styles = StyleSheet.create({
  fill: { flex: 1 },
  failure: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
});
