import { toCome } from './toCome';

export const EntryModal = toCome();
