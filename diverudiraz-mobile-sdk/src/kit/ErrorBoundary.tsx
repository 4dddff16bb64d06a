import { toCome } from './toCome';

export const ErrorBoundary = toCome();
