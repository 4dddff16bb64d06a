import { useQuery } from '@tanstack/react-query';
import type { AccountId } from '#/core/account';
import { apiQueryKey } from '#/core/query';
import { showErrorToast } from '#/core/toasts';
import { cartParams, cartPath, fetchCart } from './api';
import type { CartFilter } from './types';

/** The customer's cart, read anew at each `refetch` and at no other time. A failure is shown. */
export function useFetchCart(accountId: AccountId, filter: CartFilter) {
  const { data: fetchCartData, refetch } = useQuery({
    queryKey: apiQueryKey({ path: cartPath(accountId), params: cartParams(filter) }),
    queryFn: () =>
      fetchCart(accountId, filter).catch(error => {
        showErrorToast(error);
        throw error;
      }),
    enabled: false,
    retry: false,
    gcTime: 0,
  });
  return { fetchCartData, refetch };
}
