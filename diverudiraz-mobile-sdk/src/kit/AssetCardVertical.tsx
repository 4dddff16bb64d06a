import { toCome } from './toCome';

export const AssetCardVertical = toCome();
