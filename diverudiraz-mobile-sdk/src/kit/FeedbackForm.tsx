import { toCome } from './toCome';

export const FeedbackForm = toCome();
