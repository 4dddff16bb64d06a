import type { Answer } from './reactModules';
import type { SimulatedPhone } from './SimulatedPhone';

interface End {
  finished: boolean;
  value?: number;
}

const FRAME_TIME = 17;

/**
 * How many arguments each operation of a batch has. An operation is its number, which begins with 1, followed by its
 * arguments. The order is that of React Native's `NativeAnimatedHelper.js`.
 */
const ARGUMENT_COUNTS = [2, 2, 1, 1, 1, 2, 2, 3, 1, 2, 2, 1, 1, 2, 2, 1, 1, 3, 3, 1, 1];
const START_ANIMATING_NODE = 8;
const STOP_ANIMATION = 9;

/** Animations that the phone runs itself (`useNativeDriver`). Only their ends are simulated. */
export function createAnimations({ clock, emit, guard }: SimulatedPhone): Record<string, Answer> {
  const running = new Map<number, { timer: number; onEnd: (end: End) => void }>();
  const end = (id: number, result: End) => {
    const animation = running.get(id);
    if (!animation) return;
    running.delete(id);
    clock.cancel(animation.timer);
    animation.onEnd(result);
  };
  const start: Answer = (id, _node, { frames = [], toValue, iterations = 1 }, onEnd) => {
    const duration = iterations < 0 ? Number.POSITIVE_INFINITY : frames.length * FRAME_TIME * iterations;
    const timer = clock.schedule(() => end(id, { finished: true, value: toValue }), duration);
    running.set(id, { timer, onEnd: guard(onEnd) });
  };
  const stop = (id: number) => end(id, { finished: false });

  return {
    startAnimatingNode: start,
    stopAnimation: stop,
    /** Android gets all operations in batches, which can't contain callbacks. It reports each end by an event. */
    queueAndExecuteBatchedOperations(batch: unknown[]) {
      const rest = [...batch];
      while (rest.length) {
        const operation = Number(rest.shift());
        const [id, ...others] = rest.splice(0, ARGUMENT_COUNTS[operation - 1]);
        const onEnd = (result: End) =>
          emit('onNativeAnimatedModuleAnimationFinished', [{ animationId: id, ...result }]);
        if (operation === START_ANIMATING_NODE) start(id, ...others, onEnd);
        if (operation === STOP_ANIMATION) stop(Number(id));
      }
    },
  };
}
