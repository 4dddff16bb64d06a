import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
// @ts-expect-error: It comes without types.
import InteractionManager from 'react-native-web/dist/exports/InteractionManager';
import type { AnimationPlayerProps } from './AnimationPlayer';
import { type Item, type Layer, type Property, pathOf, transformAt, valueAt } from './lottie';

// Long lists render their rows when the browser is idle. A slow browser never is while an animation runs. With this
// deadline, in milliseconds, they stop waiting.
InteractionManager.setDeadline(16);

/**
 * Plays the app's own Lottie files in a browser. The phones' player would first download two megabytes. React renders
 * the picture once, and each frame changes its elements directly. With a state update per frame, a screen that is
 * opening would be rendered again and again, and never finish.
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
  const lastFrame = op - 1;
  const svg = useRef<SVGSVGElement>(null);
  const [playCount, setPlayCount] = useState(autoPlay && !still ? 1 : 0);
  useImperativeHandle(ref, () => ({ play: () => setPlayCount(count => count + 1) }));

  useLayoutEffect(
    () => drawFrame(still ? lastFrame : ip, svg.current, layers),
    [still, lastFrame, ip, layers],
  );

  const finish = useEffectEvent(() => onFinish?.());
  useEffect(() => {
    if (!playCount) return;
    const start = performance.now();
    const draw = () => {
      const framesPassed = ((performance.now() - start) / 1000) * fr;
      if (!loop && framesPassed >= lastFrame - ip) {
        drawFrame(lastFrame, svg.current, layers);
        finish();
        return;
      }
      drawFrame(ip + (framesPassed % (op - ip)), svg.current, layers);
      request = requestAnimationFrame(draw);
    };
    let request = requestAnimationFrame(draw);
    return () => cancelAnimationFrame(request);
  }, [playCount, loop, fr, ip, op, lastFrame, layers]);

  return (
    <View style={style}>
      <svg
        ref={svg}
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

const findItem = (items: Item[], type: string) => items.find(({ ty }) => ty === type);

const colorOf = (paint?: Item) =>
  paint
    ? `rgb(${valueAt(paint.c as Property, 0)
        .slice(0, 3)
        .map(part => Math.round(part * 255))})`
    : 'none';

/**
 * Outlines with their fill and stroke. Outlines that are drawn bit by bit stay separate, because each has its own
 * length.
 */
function Shape({ items }: { items: Item[] }) {
  const stroke = findItem(items, 'st');
  const isTrimmed = Boolean(findItem(items, 'tm'));
  const outlines = items.filter(({ ty }) => ['el', 'rc', 'sh'].includes(ty)).map(pathOf);
  return (
    <g
      fill={colorOf(findItem(items, 'fl'))}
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

/** Writes only what has changed: a browser recalculates the layout after each write, even of an equal value. */
function updateAttribute(element: Element, name: string, value: string) {
  if (element.getAttribute(name) !== value) element.setAttribute(name, value);
}

function drawFrame(frame: number, svg: SVGSVGElement | null, layers: Layer[]) {
  // Another screen may cover it.
  if (!svg?.checkVisibility()) return;
  for (const [layer, { ks, shapes }] of fromBackToFront(layers).entries()) {
    const group = svg.children[layer];
    updateAttribute(group, 'transform', transformAt(ks, frame));
    updateAttribute(group, 'opacity', `${valueAt(ks.o, frame)[0] / 100}`);
    for (const [shape, { it }] of shapes.entries()) drawShape(frame, group.children[shape], it);
  }
}

function drawShape(frame: number, shape: Element, items: Item[]) {
  const [stroke, trim] = [findItem(items, 'st'), findItem(items, 'tm')];
  if (stroke) updateAttribute(shape, 'stroke-width', `${valueAt(stroke.w as Property, frame)[0]}`);
  if (!trim) return;
  const [from, to] = [trim.s, trim.e].map(end => valueAt(end as Property, frame)[0] / 100);
  updateAttribute(shape, 'display', to > from ? 'inline' : 'none');
  updateAttribute(shape, 'stroke-dasharray', `${to - from} 2`);
  updateAttribute(shape, 'stroke-dashoffset', `${-from}`);
}
