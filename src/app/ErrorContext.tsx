import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { crashLevel, crashlyticsMessages, logBreadcrumb } from '#/core/analytics/crash';
import { errors } from '#/core/errors';
import { appEvents } from '#/core/events';

/** An error that makes the whole app unusable. */
type AppError = { message?: string } | null;

export interface ErrorContextValue {
  error: AppError;
  setError: (error: AppError) => void;
}

export const ErrorContext = createContext<ErrorContextValue | undefined>(undefined);

/** Holds the app's current error. Also listens for the bank's maintenance notice, on every screen. */
export function ErrorProvider({ children }: { children: ReactNode }) {
  const [error, setError] = useState<AppError>(null);
  useEffect(() => {
    const showMaintenance = (message: string) => {
      logBreadcrumb(`${crashlyticsMessages.handling_error}${message}`, crashLevel.error);
      setError({ message });
    };
    appEvents.on('maintenance_event', showMaintenance);
    return () => appEvents.off('maintenance_event', showMaintenance);
  }, []);
  return <ErrorContext.Provider value={{ error, setError }}>{children}</ErrorContext.Provider>;
}

export function useError() {
  const value = useContext(ErrorContext);
  if (!value) throw new Error(errors.UseErrorProviderError);
  return value;
}
