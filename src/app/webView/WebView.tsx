import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Spinner } from '#/components/global/notices/Spinner';
import { colors } from '#/components/global/theme/colors';
import { WebPage, type WebPageProps } from '#/platform/WebPage';
import { PageFailed } from './PageFailed';
import { formOutcome } from './rules';

interface WebViewProps extends WebPageProps {
  /** Called once, when the page's URL shows how it ended. Later URLs change nothing. */
  onEnd?: (isSuccess: boolean) => void;
}

/** A web page, with a spinner until it has loaded. */
export function WebView({ onEnd, onUrlChange, onLoadEnd, ...page }: WebViewProps) {
  const [isLoading, setIsLoading] = useState(true);
  const [tries, setTries] = useState(0);
  const hasEnded = useRef(false);
  const handleUrlChange = (url: string) => {
    onUrlChange?.(url);
    const outcome = formOutcome(url);
    if (!outcome || hasEnded.current || !onEnd) return;
    hasEnded.current = true;
    onEnd(outcome === 'success');
  };
  const tryAgain = () => {
    setIsLoading(true);
    setTries(tries + 1);
  };
  return (
    <Box flex={1}>
      <WebPage
        {...page}
        key={tries}
        failure={<PageFailed onRetry={tryAgain} />}
        onUrlChange={handleUrlChange}
        onLoadEnd={() => {
          setIsLoading(false);
          onLoadEnd?.();
        }}
      />
      {isLoading && (
        <Box style={styles.spinner}>
          <Spinner />
        </Box>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  spinner: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.mainBackground,
  },
});
