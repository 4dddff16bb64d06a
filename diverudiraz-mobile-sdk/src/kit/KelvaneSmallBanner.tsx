import { toCome } from './toCome';

export const KelvaneSmallBanner = toCome();
