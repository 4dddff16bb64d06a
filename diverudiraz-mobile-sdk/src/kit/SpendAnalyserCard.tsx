import { toCome } from './toCome';

export const SpendAnalyserCard = toCome();
