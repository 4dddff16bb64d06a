import { addDeviceSwitches } from './plenviaDevice';

const listeners = new Set<(url: string) => void>();
addDeviceSwitches({
  openLink(url: string) {
    for (const listener of listeners) listener(url);
  },
});

/**
 * The page's own URL stands for the deep link that started the app: "/deposits/1". It counts only once: after a reload
 * there is none.
 */
export async function readInitialLink(): Promise<string | null> {
  const [start] = performance.getEntriesByType('navigation');
  const { pathname, search } = new URL(start.name);
  history.replaceState(null, '', '/');
  return pathname === '/' ? null : `plenvia:/${pathname}${search}`;
}

export const dropInitialLink = () => {};

export function onLink(listener: (url: string) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
