import { scale } from '../theme/scale';

/** The band under a header that the page's first card overlaps. */
export const OVERLAP_HEIGHT = scale(60);
export const LARGE_TITLE_HEIGHT = scale(80);
export const SUB_TITLE_HEIGHT = scale(20);

interface Block {
  lines: number;
  overlapMoves: boolean;
}

/** The height of the large title's block, with the given number of lines under the title. */
export const largeBlockHeight = ({ lines, overlapMoves }: Block) =>
  LARGE_TITLE_HEIGHT + lines * SUB_TITLE_HEIGHT - (overlapMoves ? 0 : OVERLAP_HEIGHT) + scale(10);
