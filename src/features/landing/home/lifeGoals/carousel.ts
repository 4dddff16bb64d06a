/** The distance of a slide from the middle, by the shorter way round. */
export function distance(slide: number, middle: number, slides: number) {
  'worklet';
  const steps = (((slide - middle) % slides) + slides) % slides;
  return steps > slides / 2 ? steps - slides : steps;
}

/** The card on a slide. The cards repeat in a loop. */
export const getRealIndex = (slide: number, cards: number) => ((slide % cards) + cards) % cards;

/** The maximum width of a card's picture, in slides. The card in the middle has the largest. */
export function pictureWidth(card: number, active: number, cards: number) {
  const steps = Math.abs(distance(card, active, cards));
  if (steps === 0) return 2;
  return steps === 1 ? 1.2 : 0.9;
}
