import { toCome } from './toCome';

export const AssetsListContainer = toCome();
