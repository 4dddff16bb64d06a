import { toCome } from './toCome';

export const BottomSheetOptions = toCome();
