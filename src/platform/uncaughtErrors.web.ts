/** Listens for uncaught errors. The browser still handles them as before. */
export function onUncaughtError(handler: (error: Error, isFatal: boolean) => void) {
  globalThis.addEventListener('error', event => handler(event.error ?? new Error(event.message), true));
  globalThis.addEventListener('unhandledrejection', event => handler(event.reason, false));
}
