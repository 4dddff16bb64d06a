import { Box } from '#/components/packages/Box';
import { WebPage } from '#/platform/WebPage';
import { errorEvent } from '../events/events';
import { AppBar } from '../kit/bars/AppBar';
import { Message } from '../kit/notices/Message';
import { SafeArea } from '../kit/SafeArea';
import { useScreenParams } from '../navigation/Screens';

const isWebUrl = (url: string) => /^https?:\/\//i.test(url);

/** A web page inside the passbook. */
export function Web() {
  const { uri = '', title, injectJs, appBar = true } = useScreenParams<'sdk_web'>();
  return (
    <SafeArea>
      {appBar && <AppBar title={title} bottomBorder={false} />}
      <Box flex={1} backgroundColor="SHADES.DEFAULT">
        {isWebUrl(uri) ? (
          <WebPage
            source={{ uri }}
            injectJs={injectJs}
            // Without it, an iPhone doesn't run the script.
            onMessage={() => {}}
            failure={<Message />}
            onFailure={error => errorEvent('webView', { error })}
          />
        ) : (
          <Message />
        )}
      </Box>
    </SafeArea>
  );
}
