/** Names that the free glyph set spells anew, or lacks: those take the nearest glyph. */
const GLYPHS: Record<string, string> = {
  'check-circle': 'circle-check',
  'chevron-circle-down': 'circle-chevron-down',
  'cloud-upload': 'cloud-arrow-up',
  'dot-circle': 'circle-dot',
  'ellipsis-v': 'ellipsis-vertical',
  'info-circle': 'circle-info',
  'lock-alt': 'lock',
  'pause-circle': 'circle-pause',
  'play-circle': 'circle-play',
  'plus-circle': 'circle-plus',
  'question-circle': 'circle-question',
  redo: 'arrow-rotate-right',
  search: 'magnifying-glass',
  'share-alt': 'share-nodes',
  stars: 'star',
  'stop-circle': 'circle-stop',
  sync: 'arrows-rotate',
  'tachometer-slowest': 'gauge',
  times: 'xmark',
  'times-circle': 'circle-xmark',
  'trash-alt': 'trash-can',
  'user-chart': 'chart-line',
  'user-headset': 'headset',
};

/** The glyphs that have an outlined drawing; the others are always solid. */
const OUTLINED = new Set(
  `circle circle-check circle-dot circle-pause circle-play circle-question circle-stop circle-xmark
   eye eye-slash file square square-check star trash-can user`.split(/\s+/),
);

/** The glyph that a name stands for, and which of its two drawings shows. */
export function glyphOf(name: string, type?: 'light' | 'regular' | 'solid') {
  const glyph = GLYPHS[name] ?? name;
  return { name: glyph, solid: type === 'solid' || !OUTLINED.has(glyph) };
}
