import type { KeyObject } from 'node:crypto';
import { type Context, createContext, runInContext } from 'node:vm';
import limitEngine from '../../scripts/phoneEngine.cjs';
import { readBundle, shortenStacks } from './bundle';
import { Clock } from './Clock';
import { cached } from './cached';
import { createExpoValues, EventEmitter, type ExpoValues, SharedObject } from './expoModules';
import { createGlobals } from './globals';
import { Keyboard } from './Keyboard';
import { Network } from './Network';
import {
  findWrongArguments,
  type NativeFunction,
  type OS,
  readExpoModules,
  readOwnModules,
  readTurboModules,
} from './nativeApi';
import { type Answers, createAnswers, createConstants, isMissing } from './reactModules';
import { ViewTree } from './ViewTree';

/** What survives a restart of the app. */
export class Storage {
  readonly settings = new Map<string, string>();
  readonly keychain = new Map<string, string>();
  readonly files = new Map<string, ArrayBuffer>();
  /** Android deletes it when another fingerprint is added. */
  biometricKey?: KeyObject;
}

export interface Settings {
  /** A customer of the sandbox bank, or `NEW`. */
  owner: string;
  hasSensor?: boolean;
  /** The API level. */
  androidVersion?: number;
  /** The link that opens the app. */
  link?: string;
  /** The fields of the notification that opens the app. */
  tappedNotification?: object;
}

// biome-ignore lint/suspicious/noExplicitAny: The phone knows nothing about the app's modules.
type AnyModule = any;

const readApi = cached((os: OS) => ({
  react: { ...readTurboModules(os), ...readOwnModules(os) },
  expo: readExpoModules(os),
}));

/**
 * Makes `global` and `window` other names of the global object, lets the time pass as on the phone, and makes the stacks
 * of errors long enough to reach the app's own code.
 */
const PREPARE = `now => {
  Error.stackTraceLimit = 50;
  Object.assign(globalThis, { global: globalThis, window: globalThis, self: globalThis });
  Date.now = now;
  globalThis.Date = new Proxy(Date, {
    construct: (date, parts, target) => Reflect.construct(date, parts.length ? parts : [now()], target),
  });
}`;

/**
 * Runs the app's release bundle, with React Native's own renderer, on a simulated native half. This half only has the
 * native functions that the installed libraries declare.
 */
export class SimulatedPhone {
  readonly clock = new Clock();
  readonly isIPhone: boolean;
  readonly views: ViewTree;
  readonly keyboard: Keyboard;
  readonly network: Network;
  /** What would be a fault on a real phone. */
  readonly problems = new Set<string>();
  /** The links and files that the app has opened in other apps. */
  readonly opened: string[] = [];
  /** How the customer answers the prompt for a fingerprint or a face. */
  promptAnswer: 'accept' | 'cancel' | 'locked' = 'accept';
  private readonly answers: Answers;
  private readonly expoValues: ExpoValues;
  private readonly app: Context;

  constructor(
    readonly os: OS,
    bank: string,
    readonly settings: Settings,
    readonly storage: Storage,
  ) {
    this.isIPhone = os === 'ios';
    this.network = new Network(this.clock, bank, this.isIPhone, this.emit);
    this.views = new ViewTree(this);
    this.keyboard = new Keyboard(this);
    this.answers = createAnswers(this);
    this.expoValues = createExpoValues(this);

    this.app = createContext(createGlobals(this));
    runInContext(`(${limitEngine})()`, this.app);
    const start = Date.now();
    runInContext(PREPARE, this.app)(() => start + this.clock.now);
    readBundle(os).runInContext(this.app);
    this.callable('AppRegistry').runApplication('main', { rootTag: 11, initialProps: {}, fabric: true });
  }

  /** Sends an event to everything in the app that listens for it. */
  emit = (event: string, body: unknown) =>
    void this.clock.schedule(() =>
      this.guard(() => this.callable('RCTDeviceEventEmitter').emit(event, body))(),
    );

  report = (problem: string) => void this.problems.add(shortenStacks(problem));

  /** One of the app's own modules, by its path. */
  module = (path: string): AnyModule => this.app.__r(path);

  private callable = cached((name: string): AnyModule => this.app.callables.get(name)());

  /** Errors in callbacks end up where the phone reports them to. */
  guard =
    <Args extends unknown[]>(callback: (...args: Args) => unknown) =>
    (...args: Args) => {
      try {
        return callback(...args);
      } catch (error) {
        if (this.app.ErrorUtils) this.app.ErrorUtils.reportFatalError(error);
        else this.report(String((error as Error)?.stack ?? error));
      }
    };

  reactModule = cached((name: string) => {
    const functions = readApi(this.os).react[name];
    if (!functions || isMissing(name, this)) return null;
    const constants = createConstants(this)[name] ?? {};
    return this.createModule(name, functions, {
      ...constants,
      getConstants: () => constants,
      ...this.answers[name],
    });
  });

  expoModule = cached((name: string): AnyModule => {
    const functions = readApi(this.os).expo[name];
    return functions && this.createModule(name, functions, this.expoValues[name], new EventEmitter());
  });

  /** A module with only the functions that its library declares. */
  private createModule(
    name: string,
    functions: Record<string, NativeFunction>,
    answers: Record<string, unknown> = {},
    target: object = {},
  ) {
    return new Proxy(target, {
      get: (_, key) => {
        if (typeof key === 'symbol' || key in target) return Reflect.get(target, key);
        const declared = functions[key];
        const answer = answers[key];
        if (!declared) {
          // Expo's modules also have classes and constants.
          if (answer === undefined && /^[A-Z]/.test(key)) return SharedObject;
          if (answer === undefined && (!(name in readApi(this.os).expo) || key.endsWith('Async')))
            this.report(`The native module ${name} has no ${key}`);
          return answer;
        }
        return (...args: unknown[]) => {
          const fault = findWrongArguments(declared, args);
          if (fault) this.report(`${name}.${key} got ${fault}`);
          const result = typeof answer === 'function' ? answer(...args) : null;
          return declared.isAsync ? Promise.resolve(result) : result;
        };
      },
    });
  }

  close() {
    this.clock.stop();
    this.network.close();
  }
}
