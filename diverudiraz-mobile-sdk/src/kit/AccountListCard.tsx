import { toCome } from './toCome';

export const AccountListCard = toCome();
