import { toCome } from './toCome';

export const Message = toCome();
