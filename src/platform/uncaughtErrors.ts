type Handler = (error: Error, isFatal: boolean) => void;

/** Hears of every error that nobody caught. What the phone does about it is not changed. */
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
