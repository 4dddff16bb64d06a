/** Pseudo-random numbers from 0 to 1. The same seed always gives the same numbers. */
export function seededRandom(seed: string): () => number {
  let state = 2166136261;
  for (const letter of seed) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

/** Pseudo-random numbers around 0. Most of them are close to it. */
export function deviations(seed: string, count: number): number[] {
  const draw = seededRandom(seed);
  return Array.from({ length: count }, () => draw() + draw() + draw() - 1.5);
}
