import { API_ENDPOINTS } from '#/core/endpoints';

/** The record from which the customer's own details are shown. */
export const reviewDetailsKey = (userId?: number) =>
  `UserManagement/AppUser/${userId}/${API_ENDPOINTS.reviewUserDetails}`;
