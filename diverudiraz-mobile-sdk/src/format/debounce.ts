import { after } from '#/core/clock';

/** Debounces a function: of calls less than `wait` milliseconds apart only the last one runs, that much later. */
export function debounce<Args extends unknown[]>(run: (...args: Args) => void, wait: number) {
  let cancel = () => {};
  return (...args: Args) => {
    cancel();
    cancel = after(wait, () => run(...args));
  };
}
