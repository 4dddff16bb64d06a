import { useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { type PageMessage, WebPage } from '#/platform/WebPage';
import { errorEvent } from '../events/events';
import { ErrorPage } from '../kit/ErrorPage';
import { OnboardingHeader } from '../kit/OnboardingHeader';
import { SafeArea } from '../kit/SafeArea';
import { useScreenParams } from '../navigation/routes';
import { useTranslations } from '../state/SdkContext';

/** The payload of "webEvent": a text that the page has posted, and the page's URL. */
export interface WebEvent {
  nativeEvent: PageMessage;
}

/** A web page. What it posts is emitted as "webEvent". */
export function Web() {
  const { uri = '', title = '', injectJs, appBar = true } = useScreenParams<'pellar_sdk_web'>();
  const translate = useTranslations();
  const [tries, setTries] = useState(0);
  const emitMessage = (nativeEvent: PageMessage) =>
    DeviceEventEmitter.emit('webEvent', { nativeEvent } satisfies WebEvent);
  return (
    <SafeArea>
      {appBar && <OnboardingHeader title={title} />}
      <WebPage
        key={tries}
        source={{ uri }}
        injectJs={injectJs}
        onMessage={emitMessage}
        onFailure={reason => errorEvent('webView', reason)}
        failure={<ErrorPage buttonText={translate('retry')} retry={() => setTries(tries + 1)} />}
      />
    </SafeArea>
  );
}
