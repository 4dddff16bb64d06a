import { useStore } from '../store';

/** The path of a call about one customer. */
export const userPath = (userId: number | undefined, endpoint: string) =>
  `UserManagement/AppUser/${userId}/${endpoint}`;

/** The path of a call about the customer who is signed in. */
export const currentUserPath = (endpoint: string) => userPath(useStore.getState().user?.id, endpoint);
