/** Numbers from 0 to 1 that look drawn, and are the same for the same seed at every start. */
export function chance(seed: string): () => number {
  let state = 2166136261;
  for (const letter of seed) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

/** As many numbers as asked for, around 0, most of them near it. */
export function deviations(seed: string, count: number): number[] {
  const draw = chance(seed);
  return Array.from({ length: count }, () => draw() + draw() + draw() - 1.5);
}
