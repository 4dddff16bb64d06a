import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scale } from '../theme/scale';

/** The distance that a fixed footer keeps from the bottom of the screen, for the phone's home indicator. */
export const useBottomInsets = () => ({ bottomInset: Math.max(scale(20), useSafeAreaInsets().bottom) });
