import { Falure_Status } from '#/core/constants';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import { InsuranceKnowMore, InsuranceRedirection, type ProductChoice } from './types';

export const fetchBrochure = async (productId: number) =>
  bodyOf(
    await onceRenewed(() => Api.get(`${API_ENDPOINTS.insuranceProductDetails}/${productId}`)),
    InsuranceKnowMore,
  );

/** How an insurer receives a customer. */
export type Reception =
  | { kind: 'partner'; partner: string; address: string }
  /** The customer needs an account with the bank first. */
  | { kind: 'newToBank' }
  | { kind: 'error' };

/** Stands before the insurer's name: "By ". */
const PREFIX_LENGTH = 3;

/** Asks an insurer to let the customer in to buy a product. */
export async function announceTo({ id, title = '' }: ProductChoice): Promise<Reception> {
  try {
    const reply = await Api.get(`${API_ENDPOINTS.insuranceRedirection}/${id}`);
    const { status, ntbUser, redirectUrl } = bodyOf(reply, InsuranceRedirection);
    if (status === Falure_Status && ntbUser) return { kind: 'newToBank' };
    if (redirectUrl) return { kind: 'partner', partner: title.slice(PREFIX_LENGTH), address: redirectUrl };
  } catch {
    // No insurer either.
  }
  return { kind: 'error' };
}
