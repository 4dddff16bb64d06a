import { toCome } from './toCome';

export const AddNewAccountCard = toCome();
