// Builds Lottie documents from a few building blocks. Times are in frames, 30 per second. Layers go from back to front,
// in the units of the canvas.

/** Bézier easings: [x and y of the first control point, x and y of the second] */
const EASES = {
  smooth: [0.45, 0, 0.4, 1],
  out: [0.1, 0.6, 0.3, 1],
  in: [0.6, 0, 0.9, 0.5],
  over: [0.3, 1.6, 0.5, 1],
  even: [0.33, 0.33, 0.67, 0.67],
};

/** Values over time: keys([0, 10], [20, 50, 'out'], [30, 50]). An easing lasts until the next key; "jump" has none. */
export const keys = (...steps) => ({
  a: 1,
  k: steps.map(([t, value, ease = 'smooth'], index) => {
    const key = { t, s: [value].flat() };
    if (index === steps.length - 1) return key;
    if (ease === 'jump') return { ...key, h: 1 };
    const [ox, oy, ix, iy] = EASES[ease];
    return { ...key, o: { x: ox, y: oy }, i: { x: ix, y: iy } };
  }),
});

const property = value => (value?.a ? value : { a: 0, k: value });

/** Converts each value to what the format expects: a scale for both axes, a position in space. */
function spread(value, convert) {
  if (!value?.a) return property(convert([value].flat()));
  return { a: 1, k: value.k.map(key => ({ ...key, s: convert(key.s) })) };
}
const position = value => spread(value, ([x, y]) => [x, y, 0]);
const size = value => spread(value, ([x, y = x]) => [x, y, 100]);

const color = hex =>
  property([1, 3, 5].map(at => Number.parseInt(hex.slice(at, at + 2), 16) / 255).concat(1));

// Outlines

export const circle = (x, y, r) => [{ ty: 'el', p: property([x, y]), s: property([2 * r, 2 * r]) }];
export const ellipse = (x, y, rx, ry) => [{ ty: 'el', p: property([x, y]), s: property([2 * rx, 2 * ry]) }];

export const box = (x, y, width, height, r = 0) => [
  { ty: 'rc', p: property([x + width / 2, y + height / 2]), s: property([width, height]), r: property(r) },
];

/** An SVG path with the commands M, L, H, V, C, S, Z and their lowercase forms. */
export function path(text) {
  const outlines = [];
  let [x, y] = [0, 0];
  let outline;
  const point = (next, tangent = [0, 0]) => {
    outline.v.push(next);
    outline.i.push(tangent);
    outline.o.push([0, 0]);
    [x, y] = next;
  };
  for (const [, command, rest] of text.matchAll(/([a-z])([^a-z]*)/gi)) {
    const numbers = (rest.match(/-?(\d+\.?\d*|\.\d+)/g) ?? []).map(Number);
    const isRelative = command === command.toLowerCase();
    const nextPoint = () => {
      const [dx, dy] = numbers.splice(0, 2);
      return isRelative ? [x + dx, y + dy] : [dx, dy];
    };
    const kind = command.toUpperCase();
    if (kind === 'Z') {
      outline.c = true;
      [x, y] = outline.v[0];
    } else if (kind === 'M') {
      outline = { c: false, v: [], i: [], o: [] };
      outlines.push(outline);
      point(nextPoint());
    }
    while (numbers.length) {
      if (kind === 'H') point([numbers.shift() + (isRelative ? x : 0), y]);
      else if (kind === 'V') point([x, numbers.shift() + (isRelative ? y : 0)]);
      else if (kind === 'C' || kind === 'S') {
        const from = [x, y];
        // S continues in the direction in which the previous curve ended.
        const [inX, inY] = outline.i.at(-1);
        const leave = kind === 'C' ? nextPoint() : [x - inX, y - inY];
        const [arrive, end] = [nextPoint(), nextPoint()];
        outline.o[outline.o.length - 1] = [leave[0] - from[0], leave[1] - from[1]];
        point(end, [arrive[0] - end[0], arrive[1] - end[1]]);
      } else if (kind === 'L' || kind === 'M') point(nextPoint());
      else throw new Error(`Unsupported path command ${command}: ${text}`);
    }
  }
  return outlines.map(bezier => ({ ty: 'sh', ks: property(bezier) }));
}

/** Outlines with their paint. `drawn` is the visible part of the line: [from, to] in per cent. */
export function shape(outlines, { fill, stroke, width = 2, drawn, flatEnds }) {
  const items = [...outlines];
  if (drawn) items.push({ ty: 'tm', s: property(drawn[0]), e: property(drawn[1]), o: property(0), m: 1 });
  if (stroke)
    items.push({
      ty: 'st',
      c: color(stroke),
      o: property(100),
      w: property(width),
      lc: flatEnds ? 1 : 2,
      lj: 2,
    });
  if (fill) items.push({ ty: 'fl', c: color(fill), o: property(100), r: 1 });
  return { ty: 'gr', it: [...items, { ty: 'tr' }] };
}

/** Shapes that move together, around the pivot. `at` is where the pivot goes. */
export const layer = (
  shapes,
  { pivot = [0, 0], at = pivot, scale = 100, rotate = 0, opacity = 100 } = {},
) => ({
  ty: 4,
  ks: { a: position(pivot), p: position(at), s: size(scale), r: property(rotate), o: property(opacity) },
  shapes: [shapes].flat().reverse(),
});

/** A whole document, as text. `rate`: frames per second, if not 30. */
export function animation({ width, height, frames, rate = 30 }, layers) {
  const document = {
    v: '5.7.0',
    fr: rate,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    assets: [],
    layers: layers
      .flat(Infinity)
      .reverse()
      .map((item, index) => ({ ind: index + 1, ...item, ip: 0, op: frames, st: 0 })),
  };
  const round = (_key, value) => (typeof value === 'number' ? Math.round(value * 100) / 100 : value);
  return JSON.stringify(document, round);
}
