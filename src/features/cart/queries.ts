import { useQuery } from '@tanstack/react-query';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import type { accountIdNotFound } from '#/core/portfolio';
import { apiQueryKey } from '#/core/query';
import { showErrorToast } from '#/core/toasts';
import type { Cart, CartFilter } from './types';

const OPEN: Required<CartFilter> = {
  productIds: [],
  transactionTypeIds: [],
  goalIds: [],
  goalTypeIds: [],
  transactionSubtypes: [],
  cartItemIds: [],
  instrumentBosCode: [],
};

/** The customer's cart, read anew at each `refetch` and at no other time. A failure is shown. */
export function useFetchCart(accountId: number | typeof accountIdNotFound, filter: CartFilter) {
  const path = `OrderExecution/Cart/${accountId}/${API_ENDPOINTS.fetchCartByAccountId}`;
  const params = { contextFilter: { ...OPEN, ...filter, isRebalancingItem: false } };
  const { data: fetchCartData, refetch } = useQuery({
    queryKey: apiQueryKey({ path, params }),
    queryFn: async () => {
      try {
        return bodyOf(await Api.get<Cart>(path, { params }));
      } catch (error) {
        showErrorToast(error);
        throw error;
      }
    },
    enabled: false,
    retry: false,
    gcTime: 0,
  });
  return { fetchCartData, refetch };
}
