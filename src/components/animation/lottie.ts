import { Easing } from 'react-native-reanimated';

/**
 * The part of the Lottie format that the app's own animations use: layers of filled and stroked outlines that move,
 * rotate, scale, fade and are drawn bit by bit.
 */
export interface LottieDocument {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  // biome-ignore lint/suspicious/noExplicitAny: the phones' player expects this type.
  assets: any[];
  // biome-ignore lint/suspicious/noExplicitAny: as above; the browser's player reads them as layers.
  layers: any[];
}

export interface Layer {
  ind: number;
  ks: { a: Property; p: Property; s: Property; r: Property; o: Property };
  shapes: { it: Item[] }[];
}

/** An outline, or how the outlines before it are painted. */
export interface Item {
  ty: string;
  [field: string]: unknown;
}

export interface Property {
  a: number;
  k: unknown;
}

interface Key {
  t: number;
  s: number[];
  /** If set, the value stays the same until the next key. */
  h?: number;
  o?: { x: number; y: number };
  i?: { x: number; y: number };
}

export function valueAt({ a, k }: Property, frame: number): number[] {
  if (!a) return [k].flat() as number[];
  const keys = k as Key[];
  const next = keys.findIndex(({ t }) => t > frame);
  if (next < 1) return keys.at(next)!.s;
  const [from, to] = [keys[next - 1], keys[next]];
  if (from.h || !from.o || !from.i) return from.s;
  const ease = Easing.bezierFn(from.o.x, from.o.y, from.i.x, from.i.y);
  const share = ease((frame - from.t) / (to.t - from.t));
  return from.s.map((value, index) => value + (to.s[index] - value) * share);
}

/** The position of a layer in one frame, as an SVG transform. */
export function transformAt({ a, p, s, r }: Layer['ks'], frame: number): string {
  const [x, y] = valueAt(p, frame);
  const [pivotX, pivotY] = valueAt(a, frame);
  const [width, height] = valueAt(s, frame);
  const [turn] = valueAt(r, frame);
  return `translate(${x} ${y}) rotate(${turn}) scale(${width / 100} ${height / 100}) translate(${-pivotX} ${-pivotY})`;
}

/** An outline as SVG path data. It starts at the top, as in Lottie. */
export function pathOf(item: Item): string {
  if (item.ty === 'el') {
    const [x, y] = valueAt(item.p as Property, 0);
    const [rx, ry] = valueAt(item.s as Property, 0).map(size => size / 2);
    return `M${x} ${y - ry}a${rx} ${ry} 0 0 1 0 ${2 * ry}a${rx} ${ry} 0 0 1 0 ${-2 * ry}z`;
  }
  if (item.ty === 'rc') {
    const [x, y] = valueAt(item.p as Property, 0);
    const [width, height] = valueAt(item.s as Property, 0);
    const [r] = valueAt(item.r as Property, 0);
    const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx * r} ${dy * r}`;
    return `M${x + width / 2} ${y - height / 2 + r}v${height - 2 * r}${corner(-1, 1)}h${2 * r - width}${corner(-1, -1)}v${2 * r - height}${corner(1, -1)}h${width - 2 * r}${corner(1, 1)}z`;
  }
  const { v, i, o, c } = (item.ks as { k: { v: number[][]; i: number[][]; o: number[][]; c: boolean } }).k;
  const curve = (from: number, to: number) => {
    const [leave, arrive] = [
      v[from].map((at, axis) => at + o[from][axis]),
      v[to].map((at, axis) => at + i[to][axis]),
    ];
    return `C${[...leave, ...arrive, ...v[to]].join(' ')}`;
  };
  const sides = v.slice(1).map((_, index) => curve(index, index + 1));
  return `M${v[0].join(' ')}${sides.join('')}${c ? `${curve(v.length - 1, 0)}z` : ''}`;
}
