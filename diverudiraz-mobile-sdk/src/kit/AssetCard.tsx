import { toCome } from './toCome';

export const AssetCard = toCome();
