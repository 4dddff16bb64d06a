import { toCome } from './toCome';

export const VisibilityToggle = toCome();
