import { toCome } from './toCome';

export const RevokeModal = toCome();
