/** Hears of every error that nobody caught. What the browser does about it is not changed. */
export function onUncaughtError(handler: (error: Error, isFatal: boolean) => void) {
  globalThis.addEventListener('error', event => handler(event.error ?? new Error(event.message), true));
  globalThis.addEventListener('unhandledrejection', event => handler(event.reason, false));
}
