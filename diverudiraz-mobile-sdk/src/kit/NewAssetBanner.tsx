import { toCome } from './toCome';

export const NewAssetBanner = toCome();
