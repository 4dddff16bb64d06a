import Toast from 'react-native-toast-message';
import { trackErrorEvent } from './analytics';
import { errors, keyOfError } from './errors';
import { textOf } from './i18n';

export interface ToastRequest {
  /** A text's key, or a ready text. */
  message?: string;
  /** In milliseconds. */
  visibilityTime?: number;
}

type ToastKind = 'error' | 'success' | 'info';

function show(type: ToastKind, request: ToastRequest | string) {
  const { message = '', visibilityTime } = typeof request === 'string' ? { message: request } : request;
  Toast.show({ type, text1: textOf(keyOfError(message)), ...(visibilityTime && { visibilityTime }) });
}

export const showSuccessToast = (request: ToastRequest | string) => show('success', request);

export const showInfoToast = (request: ToastRequest | string) => show('info', request);

/**
 * Shows a message, or whatever was thrown. A failure without words shows nothing; nor does an ended session,
 * which has its own way to tell.
 */
export function showErrorToast(failure: unknown) {
  const request = (typeof failure === 'string' ? { message: failure } : failure) as ToastRequest | undefined;
  const message: unknown = request?.message;
  if (typeof message !== 'string' || !message || message === errors.UnAuthorizedError) return;
  trackErrorEvent(message);
  show('error', { message, visibilityTime: request?.visibilityTime });
}

export const hideToasts = () => Toast.hide();
