import { toCome } from './toCome';

export const AssetClasses = toCome();
