/** Where a slide stands from the middle, the shortest way round. */
export function distance(slide: number, middle: number, slides: number) {
  'worklet';
  const way = (((slide - middle) % slides) + slides) % slides;
  return way > slides / 2 ? way - slides : way;
}

/** The card that a slide shows: the slides repeat the cards in a loop. */
export const getRealIndex = (slide: number, cards: number) => ((slide % cards) + cards) % cards;

/** How wide a card's picture may be, in slides: the one in the middle most. */
export function pictureWidth(card: number, active: number, cards: number) {
  const away = Math.abs(distance(card, active, cards));
  if (away === 0) return 2;
  return away === 1 ? 1.2 : 0.9;
}
