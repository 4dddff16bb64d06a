export interface StageBox {
  x: number;
  width: number;
}

export const LEVEL_WIDTH = 36;

/** The left edge of every level, counted over all stages. The levels are centred in their stage. */
export const levelEdges = (stages: { levels: number }[], boxes: StageBox[]): number[] =>
  stages.flatMap(({ levels }, stage) => {
    const { x, width } = boxes[stage];
    const first = x + (width - levels * LEVEL_WIDTH) / 2;
    return Array.from({ length: levels }, (_, level) => first + level * LEVEL_WIDTH);
  });

/** The level nearest to the finger. Of two equally near, the lower one. */
export function nearestLevel(edges: number[], x: number): number {
  const distances = edges.map(edge => Math.abs(edge - Math.max(x, 0)));
  return Math.max(0, distances.indexOf(Math.min(...distances)));
}

/** The stage that a level belongs to; the first when none does. */
export function stageOf(stages: { levels: number }[], level: number): number {
  let last = -1;
  const stage = stages.findIndex(({ levels }) => {
    last += levels;
    return level <= last;
  });
  return Math.max(0, stage);
}
