import { useStore } from '../store';

/**
 * Guards against a race: remembers who is signed in now. The returned function tells whether they still are. If nobody
 * is signed in now, it always returns true.
 */
export function sameUserCheck() {
  const userId = useStore.getState().user?.id;
  return () => userId === undefined || useStore.getState().user?.id === userId;
}
