import type { StyleProp, ViewStyle } from 'react-native';
import { fetched } from '#/components/global/fetched';
import { pause } from '#/core/clock';
import { useStore } from '#/core/store';
import { loadPassbook, showKelvaneBanner } from './kelvane';
import { openDiverudiraz } from './openDiverudiraz';

interface PassbookBannerProps {
  /** Tells the bank's analytics. */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The page around it comes first. Without the passbook's code the page just has no banner. */
const Banner = fetched(async () => {
  await pause(1000);
  const passbook = await loadPassbook().catch(() => undefined);
  return passbook?.KelvaneMiniBanner ?? (() => null);
}, null);

/** Leads to the digital passbook, where the bank's settings have it. */
export function PassbookBanner({ onPress, style }: PassbookBannerProps) {
  const user = useStore(state => state.user);
  const isKelvaneEnabled = useStore(state => state.isKelvaneEnabled);
  if (!showKelvaneBanner(user, isKelvaneEnabled)) return null;
  const open = () => {
    onPress();
    openDiverudiraz();
  };
  return <Banner navigateToSDK={open} style={style} />;
}
