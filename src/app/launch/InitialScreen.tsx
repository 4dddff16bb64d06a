import { onlineManager } from '@tanstack/react-query';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { lazyComponent } from '#/components/global/lazyComponent';
import { LoadFailed } from '#/components/global/notices/LoadFailed';
import { Spinner } from '#/components/global/notices/Spinner';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import { getScreenHeight } from '#/components/global/theme/scale';
import { useOnNavigationFocus } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { PlenviaLogo } from '#/icons';
import { openFirstScreen } from './launch';
import { useLaunch } from './launchState';

const FCServerStatusModal = lazyComponent(
  async () => (await import('./FCServerStatusModal')).FCServerStatusModal,
  null,
);

/**
 * The launch screen, shown when the start is slow or needs an answer from the customer. It stays at the bottom of the
 * stack, unless the MPIN page takes its place.
 */
export function InitialScreen() {
  const upgrade = useStore(state => state.fcServerStatus);
  const { open, isComplete } = useLaunch();

  // Back may return here after the launch. There is nothing to see then, so the customer is taken straight on.
  useOnNavigationFocus(() => {
    if (isComplete) openFirstScreen();
  }, isComplete);

  return (
    <Box flex={1} backgroundColor="mainBackground" alignItems="center" justifyContent="center">
      <PlenviaLogo />
      {open?.question === 'noAnswer' ? (
        <BankOutOfReach onRetry={open.answer} />
      ) : (
        <Spinner size={15} style={styles.spinner} />
      )}
      <LazyMount isOpen={open?.question === 'upgrade'}>
        {() => (
          <FCServerStatusModal
            visible={open?.question === 'upgrade'}
            fcServerStatusData={upgrade ?? { isFCDown: false }}
            onPressHandle={() => open?.answer()}
          />
        )}
      </LazyMount>
    </Box>
  );
}

/** Continues the start when the customer presses the button, or when the connection is back. */
function BankOutOfReach({ onRetry }: { onRetry: () => void }) {
  useEffect(() => onlineManager.subscribe(isOnline => isOnline && onRetry()), [onRetry]);
  return (
    <Box style={styles.underLogo}>
      <LoadFailed onRetry={onRetry} />
    </Box>
  );
}

const styles = StyleSheet.create({
  spinner: { position: 'absolute', bottom: getScreenHeight(25) },
  underLogo: { position: 'absolute', top: '50%', marginTop: 72 },
});
