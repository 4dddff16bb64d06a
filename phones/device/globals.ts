/*
 * Builds the object whose properties become the app's global names. Timers, frames and React's
 * scheduler all end up on the phone's one clock, and callbacks run inside `guard`. Names of native
 * modules are looked up through proxies only when the app asks for them, views go to the tree's
 * `fabric`, and the key-value store reads and writes `storage.settings`. What the app registers as
 * callable is collected in `callables`, which is part of the result so that the phone can reach
 * it.
 */
import { version as nitroVersion } from 'react-native-nitro-modules/package.json';
import { EventEmitter, SharedObject } from './expoModules';
import type { SimulatedPhone } from './SimulatedPhone';

type Callback = (...args: unknown[]) => unknown;

/** What the engine, React Native and its libraries install for the app's JavaScript before it starts. */
export function createGlobals(phone: SimulatedPhone) {
  const { clock, guard, views, storage } = phone;
  const now = () => clock.now;
  // Waits at least 1 ms, so a delay of 0 or less counts as 1 and a callback doesn't run within the
  // call that sets it. Without `interval` it runs once.
  const start = (callback: Callback, delay = 0, args: unknown[] = [], interval?: number) =>
    clock.schedule(() => guard(callback)(...args), Math.max(delay, 1), interval);
  // The callback gets the time at which it runs, not the time of the request.
  const requestAnimationFrame = (callback: Callback) => clock.schedule(() => guard(callback)(clock.now), 16);
  const nothing = () => {};

  const callables = new Map<string, () => unknown>();
  // These are the stored key-value pairs, not `phone.settings`, which describes the phone itself.
  const { settings } = storage;
  return {
    callables,
    atob,
    btoa,
    TextEncoder,
    nativePerformanceNow: now,
    nativeLoggingHook(message: string, level: number) {
      if (level >= 2) phone.report(message);
    },
    // Reanimated looks for it, and then runs its animations on the only thread there is.
    jest: {},

    setTimeout: (callback: Callback, delay?: number, ...args: unknown[]) => start(callback, delay, args),
    // Passes the delay twice: first as the wait before the first call, then as the time between
    // calls.
    setInterval: (callback: Callback, delay = 0, ...args: unknown[]) => start(callback, delay, args, delay),
    // The pair must stay a getter and a setter. The empty setter swallows an assignment, which
    // would throw in strict mode if there were only a getter. Copying this object with a spread
    // would turn the pair into a plain property that can be replaced.
    get requestAnimationFrame() {
      return requestAnimationFrame;
    },
    // Reanimated would replace it by one for Jest, without a pause between two frames.
    set requestAnimationFrame(_) {},
    clearTimeout: clock.cancel,
    clearInterval: clock.cancel,
    cancelAnimationFrame: clock.cancel,
    nativeRuntimeScheduler: {
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5,
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_now: now,
      // React asks this between units of work. With false it carries on instead of pausing to let
      // other tasks in.
      unstable_shouldYield: () => false,
      unstable_requestPaint: nothing,
      // A callback may return a function to go on with later. `run` then schedules that one and
      // puts its number into the same task, so cancelling the task hits whichever part is waiting.
      // Any other result ends the task. The priority has no effect, and `false` tells the callback
      // that it isn't overdue.
      unstable_scheduleCallback(_priority: number, callback: Callback) {
        const task = { id: 0 };
        const run = (next: unknown) => {
          if (typeof next === 'function') task.id = clock.schedule(() => run(guard(next as Callback)(false)));
        };
        run(callback);
        return task;
      },
      unstable_cancelCallback: ({ id }: { id: number }) => clock.cancel(id),
    },

    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    // Stores only the function that creates the module. Nothing is created until someone calls it.
    RN$registerCallableModule: (name: string, create: () => unknown) => callables.set(name, create),
    HermesInternal: { hasPromise: () => true, hasES6Class: () => true, useEngineQueue: () => true },
    __turboModuleProxy: phone.reactModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => phone.reactModule(String(name)) }),
    nativeFabricUIManager: views.fabric,
    __nativeComponentRegistry__hasComponent: () => false,

    // The only view that doesn't describe itself in JavaScript. Android describes each view when it is first used.
    RN$LegacyInterop_UIManager_getConstants: () =>
      phone.isIPhone
        ? { RNCMaskedView: MASK }
        : { ViewManagerNames: ['RNCMaskedView'], LazyViewManagersEnabled: true },
    ...(!phone.isIPhone && {
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => MASK,
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => EVENTS,
    }),

    expo: {
      EventEmitter,
      SharedObject,
      SharedRef: class extends SharedObject {},
      NativeModule: EventEmitter,
      modules: new Proxy({}, { get: (_, name) => phone.expoModule(String(name)) }),
      // Takes no notice of the view's name, so each view that asks gets this same description.
      getViewConfig: () => ({
        validAttributes: { colors: true, startPoint: true, endPoint: true, locations: true },
        directEventTypes: {},
      }),
      // Only notes the wish to restart. The running app goes on.
      reloadAppAsync: async () => void phone.opened.push('restart'),
    },
    // The key-value store is the only module of this kind.
    NitroModulesProxy: {
      version: nitroVersion,
      createHybridObject: () => ({
        initializeMMKV: nothing,
        getBaseDirectory: () => '/',
        getAppGroupDirectory: nothing,
        // Each store that is created works on the same map, whatever its name, so `clearAll` on
        // one empties them all.
        createMMKV: () => ({
          getString: (key: string) => settings.get(key),
          set: (key: string, value: string) => settings.set(key, value),
          remove: (key: string) => settings.delete(key),
          contains: (key: string) => settings.has(key),
          clearAll: () => settings.clear(),
          getAllKeys: () => [...settings.keys()],
          addOnValueChangedListener: () => ({ remove: nothing }),
          trim: nothing,
          checkContentChanged: nothing,
        }),
      }),
    },
  };
}

/**
 * Must stand above `MASK`, which spreads it while the module loads. The functions above read both
 * constants only when they are called, so these may come last.
 */
const EVENTS = { bubblingEventTypes: {}, directEventTypes: {} };
const MASK = {
  ...EVENTS,
  Manager: 'RNCMaskedView',
  NativeProps: { androidRenderingMode: 'String', opacity: 'number' },
};
