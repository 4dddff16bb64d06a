import { useStore } from './store';

/**
 * Tells whether the customer who is in at this moment still is, whenever it is asked. Who has yet to sign in can't have
 * left.
 */
export function presence() {
  const present = useStore.getState().user?.id;
  return () => present === undefined || useStore.getState().user?.id === present;
}
