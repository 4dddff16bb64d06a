import { toCome } from './toCome';

export const AssetTitleView = toCome();
