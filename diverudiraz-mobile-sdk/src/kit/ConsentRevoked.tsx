import { toCome } from './toCome';

export const ConsentRevoked = toCome();
