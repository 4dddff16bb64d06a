import { toCome } from './toCome';

export const ConsentStatusBanner = toCome();
