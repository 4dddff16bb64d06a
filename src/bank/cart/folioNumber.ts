import type { CartItem } from './types';

/** The number of an order's folio. The bank may name it in either field, and leave the other one empty. */
export const folioNumberOf = ({
  serviceProviderAccount,
  folioNumber,
}: Pick<CartItem, 'serviceProviderAccount' | 'folioNumber'>) =>
  serviceProviderAccount?.accountNumber || folioNumber;
