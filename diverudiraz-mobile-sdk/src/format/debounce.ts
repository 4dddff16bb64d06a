import { after } from '#/core/clock';

/** Of calls that follow each other within `wait` milliseconds only the last one runs, that much later. */
export function debounce<Args extends unknown[]>(run: (...args: Args) => void, wait: number) {
  let callOff = () => {};
  return (...args: Args) => {
    callOff();
    callOff = after(wait, () => run(...args));
  };
}
