import { QueryClient } from '@tanstack/react-query';

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retryDelay: 5000,
      // Offline, the first try goes out and says so; the others wait for the connection.
      networkMode: 'offlineFirst',
    },
  },
});
