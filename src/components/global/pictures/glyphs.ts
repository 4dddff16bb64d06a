/** Icons that the free font has under another name. Icons that it lacks are replaced with the most similar one. */
const RENAMED = {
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

/** Icons that the font has under the same name. Add new ones here. */
const SAME_NAME = [
  'angle-down',
  'angle-left',
  'angle-right',
  'angle-up',
  'arrow-down',
  'arrow-left',
  'arrow-right',
  'arrow-rotate-right',
  'arrow-up',
  'arrow-up-from-bracket',
  'book-open',
  'calendar-day',
  'check',
  'chevron-down',
  'chevron-right',
  'chevron-up',
  'circle',
  'circle-chevron-up',
  'circle-down',
  'circle-exclamation',
  'copy',
  'eye',
  'eye-slash',
  'file',
  'gear',
  'lightbulb',
  'location-crosshairs',
  'location-dot',
  'minus',
  'mobile-screen',
  'pen',
  'pencil',
  'plus',
  'power-off',
  'receipt',
  'repeat',
  'right-left',
  'rupee-sign',
  'square',
  'square-check',
  'star',
  'tags',
  'user',
  'user-plus',
  'xmark',
] as const;

export type GlyphName = keyof typeof RENAMED | (typeof SAME_NAME)[number];

export const glyphNames = [...Object.keys(RENAMED), ...SAME_NAME] as GlyphName[];

/** Icons that exist as outlines. All others are always solid. */
const OUTLINED = new Set(
  `circle circle-check circle-dot circle-down circle-pause circle-play circle-question circle-stop circle-xmark copy
   eye eye-slash file lightbulb square square-check star trash-can user`.split(/\s+/),
);

/** The font's icon for a name, and whether it is drawn solid or as an outline. */
export function glyphOf(name: GlyphName, type?: 'light' | 'regular' | 'solid') {
  const glyph = name in RENAMED ? RENAMED[name as keyof typeof RENAMED] : name;
  return { name: glyph, solid: type === 'solid' || !OUTLINED.has(glyph) };
}
