import { toCome } from './toCome';

export const AssetCardShimmer = toCome();
