import { toCome } from './toCome';

export const MenuListCard = toCome();
