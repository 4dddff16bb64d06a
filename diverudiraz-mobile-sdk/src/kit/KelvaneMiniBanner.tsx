import { toCome } from './toCome';

export const KelvaneMiniBanner = toCome();
