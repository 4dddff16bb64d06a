import { toCome } from './toCome';

export const UpcomingAssetCard = toCome();
