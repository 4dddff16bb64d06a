import type { ReactNode } from 'react';
import { DEVICE_PLATFORM, DEVICE_PLATFORM_VERSION, isProdEnv } from '#/platform/build';
import { crashReporter } from '#/platform/crashReporter';
import { deviceInfo } from '#/platform/deviceInfo';
import { onUncaughtError } from '#/platform/uncaughtErrors';
import { getDeviceModal } from '../device/device';
import { useOnChange } from '../hooks/useOnChange';
import { API_ENDPOINTS } from '../http/endpoints';
import { extractButtonName } from './contentLabel';

export const crashLevel = {
  info: 'info',
  warning: 'warning',
  error: 'error',
  navigation: 'navigation',
  endpoint: 'endpoint',
  button_press: 'button',
  pageload: 'pageload',
  modal: 'modal',
  apiError: 'APIERROR',
} as const;

type CrashLevel = (typeof crashLevel)[keyof typeof crashLevel];

export const crashlyticsMessages = {
  error_boundary: 'ErrorBoundary',
  missing_error_context: 'Missing ErrorContext',
  handling_error: 'Handling error: ',
  onpress_user_pressed: 'OnPress-User Pressed',
  adobe_btn_pressed: 'Adobe-Button Pressed',
  navigated_to: 'Navigated to',
  url_opened: 'URL Open',
  adobe_page_loaded: 'Adobe-Page Loaded',
  modal_loaded: 'Modal Loaded',
  global_error: 'Global Error',
  fatal: 'Fatal',
  handler_initialized: 'handler initialized',
  channel: 'Channel',
} as const;

/** Adds a breadcrumb: a log line that is sent along with every crash report. */
export function logBreadcrumb(message: string, level: CrashLevel = crashLevel.info) {
  crashReporter.log(`[${level.toUpperCase()}]: ${message}`);
}

/** Reports an error that the customer isn't shown. */
export const logErrorToCrashlytics = (error: unknown) => crashReporter.recordError(error);

/** Reports that a screen, or a part of one, failed to render. The customer sees a notice in its place. */
export function reportRenderError(failure: Error) {
  logBreadcrumb(`${crashlyticsMessages.handling_error}${failure.message}`, crashLevel.error);
  logErrorToCrashlytics(failure);
}

export function setCrashAttributes(userId: number | string = 'Pre-Login') {
  crashReporter.setUserId(String(userId));
  crashReporter.setAttributes({
    deviceName: getDeviceModal(),
    osNameVersion: `${DEVICE_PLATFORM}-${DEVICE_PLATFORM_VERSION}`,
    appVersionBuildNumber: `${deviceInfo.version} (${deviceInfo.buildNumber})`,
  });
}

/** Reports every uncaught error from now on. It also silences `console.error`, but only in production builds. */
export function handleGlobalError() {
  const { global_error, handler_initialized, fatal } = crashlyticsMessages;
  setCrashAttributes();
  logBreadcrumb(`${global_error} ${handler_initialized}`);
  onUncaughtError((error, isFatal) => {
    const level = isFatal ? crashLevel.error : crashLevel.warning;
    logBreadcrumb(`${global_error} ${error?.message}, ${fatal}: ${Boolean(isFatal)}`, level);
    crashReporter.recordError(error);
  });
  if (isProdEnv) console.error = () => {};
}

/** The name of a call in the breadcrumbs: the first endpoint that its URL contains. */
export const extractApiName = (url?: string) =>
  Object.values(API_ENDPOINTS).find(endpoint => url?.includes(endpoint));

/** Adds a breadcrumb for a press, then calls its handler. */
export function modifyOnPressToLogBreadcrumb(children: ReactNode, onPress?: () => void) {
  const label = extractButtonName(children) || 'Unknown button';
  logBreadcrumb(`${crashlyticsMessages.onpress_user_pressed}: ${label}`, crashLevel.button_press);
  onPress?.();
}

/** Adds a breadcrumb each time a sheet opens. */
export function useAddCrashlyticsBreadCrumbForModal(content: ReactNode, isVisible?: boolean) {
  useOnChange(isVisible, () => {
    if (!content || !isVisible) return;
    const label = extractButtonName(content) ?? null;
    logBreadcrumb(`${crashlyticsMessages.modal_loaded}: ${label}`, crashLevel.modal);
  });
}
