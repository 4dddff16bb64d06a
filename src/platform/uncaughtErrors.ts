type Handler = (error: Error, isFatal: boolean) => void;

/** Listens for uncaught errors. The phone still handles them as before. */
export function onUncaughtError(handler: Handler) {
  const { ErrorUtils } = globalThis as unknown as {
    ErrorUtils: {
      getGlobalHandler: () => Handler | undefined;
      setGlobalHandler: (handler: Handler) => void;
    };
  };
  const previous = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    handler(error, isFatal);
    previous?.(error, isFatal);
  });
}
