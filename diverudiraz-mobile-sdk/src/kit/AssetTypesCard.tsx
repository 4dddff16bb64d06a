import { toCome } from './toCome';

export const AssetTypesCard = toCome();
