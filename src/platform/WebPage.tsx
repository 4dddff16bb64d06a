import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import WebView from 'react-native-webview';
import { selectedBaseUrl } from './build';
import { fromSandbox, toSandbox } from './sandboxPages';

export interface WebPageProps {
  /** An address, or a page as the bank wrote it. */
  source: { uri: string } | { html: string };
  /** Hears of each address that the page moves on to. */
  onAddress?: (address: string) => void;
  onLoadEnd?: () => void;
  /** Hears why the page can't be loaded. */
  onFailure?: (reason: string) => void;
  /** Takes the page's place when it can't be loaded. */
  failure?: ReactNode;
}

/** A page of the web inside the app. It can't reach the phone's files. */
export const WebPage = ({ source, onAddress, onLoadEnd, onFailure, failure }: WebPageProps) => (
  <View style={styles.fill}>
    <WebView
      source={
        'uri' in source
          ? { uri: toSandbox(source.uri) }
          : { html: source.html, baseUrl: new URL(selectedBaseUrl).origin }
      }
      startInLoadingState
      allowFileAccess={false}
      onNavigationStateChange={({ url }) => onAddress?.(fromSandbox(url))}
      onLoadEnd={onLoadEnd}
      onError={({ nativeEvent }) => onFailure?.(nativeEvent.description)}
      renderError={() => <View style={styles.failure}>{failure}</View>}
    />
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  failure: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
});
