import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { lazyComponent } from '#/components/global/lazyComponent';
import { sleep } from '#/core/clock';
import { useAsyncLock } from '#/core/hooks/useAsyncLock';
import { useStore } from '#/core/store';
import { loadPassbook, showKelvaneBanner } from './kelvane';
import { openDiverudiraz } from './openDiverudiraz';

interface PassbookBannerProps {
  /** Called for analytics. */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Loads after the page around it. If the passbook's code can't be loaded, there is no banner. */
const Banner = lazyComponent(async () => {
  await sleep(1000);
  const passbook = await loadPassbook().catch(() => undefined);
  return passbook?.KelvaneMiniBanner ?? (() => null);
}, null);

/** A banner that opens the digital passbook, if the bank's settings have switched that on. */
export function PassbookBanner({ onPress, style }: PassbookBannerProps) {
  const user = useStore(state => state.user);
  const isKelvaneEnabled = useStore(state => state.isKelvaneEnabled);
  const [openPassbook, isOpening] = useAsyncLock(openDiverudiraz);
  if (!showKelvaneBanner(user, isKelvaneEnabled)) return null;
  const open = () => {
    onPress();
    openPassbook();
  };
  return (
    <View style={[styles.place, style]}>
      <Banner navigateToSDK={open} isLoading={isOpening} style={styles.banner} />
    </View>
  );
}

const styles = StyleSheet.create({
  // As tall as the banner. Otherwise everything below would move when it appears, perhaps under a customer's finger.
  place: { minHeight: 124 },
  banner: { flexGrow: 1 },
});
