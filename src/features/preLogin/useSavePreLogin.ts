import { useQuery } from '@tanstack/react-query';
import { type PreLoginRecord, savePreLogin } from '#/bank/guest/guestRecord';
import { API_ENDPOINTS } from '#/core/http/endpoints';

/** `savePreLogin` as a hook, which saves on each `refetch`. No screen uses it yet. */
export function useSavePreLogin(guest: PreLoginRecord) {
  const { data: savePreLoginData, ...save } = useQuery({
    queryKey: [`UserManagement/${API_ENDPOINTS.savePreLoginData}`],
    queryFn: () => savePreLogin(guest),
    enabled: false,
    retry: false,
  });
  return { savePreLoginData, ...save };
}
