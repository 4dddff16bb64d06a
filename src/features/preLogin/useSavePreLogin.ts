import { useQuery } from '@tanstack/react-query';
import { type PreLoginRecord, savePreLogin } from '#/bank/guest/guestRecord';
import { API_ENDPOINTS } from '#/core/endpoints';

/** `savePreLogin` for a screen that shows what comes of it: it saves at each `refetch`. No screen does so yet. */
export function useSavePreLogin(guest: PreLoginRecord) {
  const { data: savePreLoginData, ...save } = useQuery({
    queryKey: [`UserManagement/${API_ENDPOINTS.savePreLoginData}`],
    queryFn: () => savePreLogin(guest),
    enabled: false,
    retry: false,
  });
  return { savePreLoginData, ...save };
}
