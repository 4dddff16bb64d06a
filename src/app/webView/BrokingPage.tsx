import { useState } from 'react';
import { ztrRedirectOpenAccountUrl } from '#/core/constants';
import { goBack } from '#/core/navigation/navigation';
import { FloatingButton } from './FloatingButton';
import type { WebViewRouteParams } from './types';
import { WebView } from './WebView';

/** A page of the bank's broking arm. People who aren't its customers yet can open an account from here. */
export function BrokingPage({ uri = '', holdingStatementData, tag }: WebViewRouteParams) {
  const [url, setUrl] = useState(uri);
  const [hasLoaded, setHasLoaded] = useState(false);
  const mayOpenAccount = url === uri && !holdingStatementData?.length && tag !== 'GlobalInvesting';
  return (
    <>
      <WebView key={url} source={{ uri: url }} onLoadEnd={() => setHasLoaded(true)} onEnd={goBack} />
      {hasLoaded && mayOpenAccount && <FloatingButton onPress={() => setUrl(ztrRedirectOpenAccountUrl)} />}
    </>
  );
}
