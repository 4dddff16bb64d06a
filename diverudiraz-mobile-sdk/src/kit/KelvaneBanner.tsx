import { toCome } from './toCome';

export const KelvaneBanner = toCome();
