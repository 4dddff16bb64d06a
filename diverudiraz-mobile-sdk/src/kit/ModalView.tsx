import { toCome } from './toCome';

export const ModalView = toCome();
