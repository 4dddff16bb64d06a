import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scale } from './theme/scale';

/** The room that a sticky bottom area keeps above the phone's home indicator. */
export const useBottomInsets = () => ({ bottomInset: Math.max(scale(20), useSafeAreaInsets().bottom) });
