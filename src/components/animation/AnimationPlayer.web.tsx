import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
// @ts-expect-error: It comes without types.
import InteractionManager from 'react-native-web/dist/exports/InteractionManager';
import type { AnimationPlayerProps } from './AnimationPlayer';
import { type Item, type Layer, type Property, pathOf, transformAt, valueAt } from './lottie';

// Long lists build their rows when the browser is idle, which a slow one never is while something moves. With a limit
// in milliseconds they don't wait for that.
InteractionManager.setDeadline(16);

/**
 * Plays the app's own documents in a browser, where the phones' player would fetch two megabytes first. A frame moves
 * what React has drawn once: a state that changes with each frame would have a screen that opens built anew each time,
 * and never ready.
 */
export function AnimationPlayer({
  document: { fr, ip, op, w, h, layers },
  loop,
  autoPlay,
  still,
  cover,
  onFinish,
  ref,
  style,
}: AnimationPlayerProps) {
  const last = op - 1;
  const picture = useRef<SVGSVGElement>(null);
  const [run, setRun] = useState(autoPlay && !still ? 1 : 0);
  useImperativeHandle(ref, () => ({ play: () => setRun(count => count + 1) }));

  useLayoutEffect(() => show(still ? last : ip, picture.current, layers), [still, last, ip, layers]);

  const finish = useEffectEvent(() => onFinish?.());
  useEffect(() => {
    if (!run) return;
    const start = performance.now();
    const draw = () => {
      const passed = ((performance.now() - start) / 1000) * fr;
      if (!loop && passed >= last - ip) {
        show(last, picture.current, layers);
        finish();
        return;
      }
      show(ip + (passed % (op - ip)), picture.current, layers);
      request = requestAnimationFrame(draw);
    };
    let request = requestAnimationFrame(draw);
    return () => cancelAnimationFrame(request);
  }, [run, loop, fr, ip, op, last, layers]);

  return (
    <View style={style}>
      <svg
        ref={picture}
        aria-hidden
        width="100%"
        height="100%"
        viewBox={`0 0 ${w} ${h}`}
        preserveAspectRatio={`xMidYMid ${cover ? 'slice' : 'meet'}`}
      >
        {fromBackToFront(layers).map(({ ind, shapes }) => (
          <g key={ind}>
            {shapes.map(({ it }, index) => (
              <Shape key={index} items={it} />
            ))}
          </g>
        ))}
      </svg>
    </View>
  );
}

const fromBackToFront = (layers: Layer[]) =>
  layers.toReversed().map(layer => ({ ...layer, shapes: layer.shapes.toReversed() }));

const find = (items: Item[], type: string) => items.find(({ ty }) => ty === type);

const colorOf = (paint?: Item) =>
  paint
    ? `rgb(${valueAt(paint.c as Property, 0)
        .slice(0, 3)
        .map(part => Math.round(part * 255))})`
    : 'none';

/** Outlines with their paint. Those that are drawn bit by bit stay apart: each has a length of its own. */
function Shape({ items }: { items: Item[] }) {
  const stroke = find(items, 'st');
  const isTrimmed = Boolean(find(items, 'tm'));
  const outlines = items.filter(({ ty }) => ['el', 'rc', 'sh'].includes(ty)).map(pathOf);
  return (
    <g
      fill={colorOf(find(items, 'fl'))}
      stroke={colorOf(stroke)}
      strokeLinecap={stroke?.lc === 1 ? 'butt' : 'round'}
      strokeLinejoin="round"
    >
      {(isTrimmed ? outlines : [outlines.join('')]).map((path, index) => (
        <path key={index} d={path} pathLength={isTrimmed ? 1 : undefined} />
      ))}
    </g>
  );
}

/** Most stay as they are from frame to frame, and a browser lays the drawing out anew for whatever is written. */
function change(element: Element, name: string, value: string) {
  if (element.getAttribute(name) !== value) element.setAttribute(name, value);
}

function show(frame: number, picture: SVGSVGElement | null, layers: Layer[]) {
  // Another screen may lie over it.
  if (!picture?.checkVisibility()) return;
  for (const [layer, { ks, shapes }] of fromBackToFront(layers).entries()) {
    const group = picture.children[layer];
    change(group, 'transform', transformAt(ks, frame));
    change(group, 'opacity', `${valueAt(ks.o, frame)[0] / 100}`);
    for (const [shape, { it }] of shapes.entries()) moveShape(frame, group.children[shape], it);
  }
}

function moveShape(frame: number, shape: Element, items: Item[]) {
  const [stroke, trim] = [find(items, 'st'), find(items, 'tm')];
  if (stroke) change(shape, 'stroke-width', `${valueAt(stroke.w as Property, frame)[0]}`);
  if (!trim) return;
  const [from, to] = [trim.s, trim.e].map(end => valueAt(end as Property, frame)[0] / 100);
  change(shape, 'display', to > from ? 'inline' : 'none');
  change(shape, 'stroke-dasharray', `${to - from} 2`);
  change(shape, 'stroke-dashoffset', `${-from}`);
}
