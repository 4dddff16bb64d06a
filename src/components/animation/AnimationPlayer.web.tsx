import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import type { AnimationPlayerProps } from './AnimationPlayer';
import { type Item, type Layer, type Property, pathOf, transformAt, valueAt } from './lottie';

/** Plays the app's own documents in a browser, where the phones' player would fetch two megabytes first. */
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
  const [frame, setFrame] = useState(still ? last : ip);
  const [run, setRun] = useState(autoPlay && !still ? 1 : 0);
  useImperativeHandle(ref, () => ({ play: () => setRun(count => count + 1) }));

  const finish = useEffectEvent(() => onFinish?.());
  useEffect(() => {
    if (!run) return;
    const start = performance.now();
    let request = requestAnimationFrame(function draw() {
      const passed = ((performance.now() - start) / 1000) * fr;
      if (!loop && passed >= last - ip) {
        setFrame(last);
        finish();
        return;
      }
      setFrame(ip + (passed % (op - ip)));
      request = requestAnimationFrame(draw);
    });
    return () => cancelAnimationFrame(request);
  }, [run, loop]);

  return (
    <View style={style}>
      <svg
        aria-hidden
        width="100%"
        height="100%"
        viewBox={`0 0 ${w} ${h}`}
        preserveAspectRatio={`xMidYMid ${cover ? 'slice' : 'meet'}`}
      >
        {(layers as Layer[]).toReversed().map(({ ind, ks, shapes }) => (
          <g key={ind} transform={transformAt(ks, frame)} opacity={valueAt(ks.o, frame)[0] / 100}>
            {shapes.toReversed().map(({ it }, index) => (
              <Shape key={index} items={it} frame={frame} />
            ))}
          </g>
        ))}
      </svg>
    </View>
  );
}

const colorOf = (paint?: Item) =>
  paint
    ? `rgb(${valueAt(paint.c as Property, 0)
        .slice(0, 3)
        .map(part => Math.round(part * 255))})`
    : 'none';

/** Outlines with their paint. Those that are drawn bit by bit stay apart: each has a length of its own. */
function Shape({ items, frame }: { items: Item[]; frame: number }) {
  const find = (type: string) => items.find(({ ty }) => ty === type);
  const [fill, stroke, trim] = [find('fl'), find('st'), find('tm')];
  const outlines = items.filter(({ ty }) => ['el', 'rc', 'sh'].includes(ty)).map(pathOf);
  const [from, to] = trim ? [trim.s, trim.e].map(end => valueAt(end as Property, frame)[0] / 100) : [0, 1];
  if (to <= from) return null;
  return (trim ? outlines : [outlines.join('')]).map((path, index) => (
    <path
      key={index}
      d={path}
      fill={colorOf(fill)}
      stroke={colorOf(stroke)}
      strokeWidth={stroke && valueAt(stroke.w as Property, frame)[0]}
      strokeLinecap={stroke?.lc === 1 ? 'butt' : 'round'}
      strokeLinejoin="round"
      {...(trim && { pathLength: 1, strokeDasharray: `${to - from} 2`, strokeDashoffset: -from })}
    />
  ));
}
