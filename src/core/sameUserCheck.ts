import { useStore } from './store';

/**
 * Guards against a race: gives a check, to be called later, whether the customer of this moment is still signed in.
 * Before anybody has signed in, nobody can leave: the check is always true then.
 */
export function sameUserCheck() {
  const present = useStore.getState().user?.id;
  return () => present === undefined || useStore.getState().user?.id === present;
}
