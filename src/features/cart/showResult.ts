import { navigate } from '#/core/navigation';
import { tellCustomer } from '#/core/session/tellCustomer';
import type { OrderResultParams } from './orderTypes';

/** Shows what became of an order. */
export const showResult = (userId: number | undefined, params: OrderResultParams) =>
  tellCustomer(userId, () => navigate('otp_confirmation', { params }));
