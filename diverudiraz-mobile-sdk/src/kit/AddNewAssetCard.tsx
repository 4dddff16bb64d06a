import { toCome } from './toCome';

export const AddNewAssetCard = toCome();
