import { after } from '#/core/clock';

/** Debounces a function: it runs `wait` milliseconds after the last of a burst of calls. */
export function debounce<Args extends unknown[]>(run: (...args: Args) => void, wait: number) {
  let cancel = () => {};
  return (...args: Args) => {
    cancel();
    cancel = after(wait, () => run(...args));
  };
}
