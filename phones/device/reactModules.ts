/*
 * Supplies what React Native's own modules, its libraries and the app's native code would give to
 * JavaScript: which modules a system lacks, their constants, and their functions. The constants
 * are worked out once from the phone's settings. The functions keep hold of the phone, so calls go
 * on to its network, clock, storage and views, and results come back as a return value, a promise,
 * or a callback, just as each module expects. Callbacks that run later go through `phone.guard`.
 */
import { createSign, generateKeyPairSync, type KeyObject } from 'node:crypto';
// biome-ignore lint/suspicious/noReactNativeDeepImports: Only this file has the version.
import { version } from 'react-native/package.json';
import { createAnimations } from './animations';
import type { SimulatedPhone } from './SimulatedPhone';
import { SCREEN, type ViewNode } from './viewNode';

// biome-ignore lint/suspicious/noExplicitAny: Each function has parameters of its own.
export type Answer = (...args: any[]) => unknown;
/**
 * The name of a module leads to the names of its functions, and those to what they answer.
 */
export type Answers = Record<string, Record<string, Answer>>;

/** Modules that only one of the systems has, though their libraries declare them for both. */
const ONLY_ON = {
  android: 'AccessibilityInfo HeadlessJsTaskSupport ShareModule SoundManager',
  ios: 'AccessibilityManager ActionSheetManager AlertManager KeyboardObserver LinkingManager SettingsManager',
};
/** Modules for development, and some that React Native can do without. */
const ABSENT =
  'DevLoadingView DevMenu DevSettings JSCHeapCapture LogBox ReactDevToolsRuntimeSettingsModule ReactDevToolsSettingsManager RedBox NativeIntersectionObserverCxx NativeMutationObserverCxx NativeResizeObserverCxx NativeViewTransitionCxx';

/**
 * Each system lacks the other's modules: `ShareModule` is missing on an iPhone and
 * `ActionSheetManager` on Android. Splitting the list compares whole names, where a search in the
 * text would also find parts of them.
 */
export const isMissing = (name: string, { isIPhone }: SimulatedPhone) =>
  `${ABSENT} ${isIPhone ? ONLY_ON.android : ONLY_ON.ios}`.split(' ').includes(name);

interface StackFrame {
  methodName: string;
  file: string;
  lineNumber: number;
  column: number;
}

/**
 * `shortenStacks` depends on this form: it knows a call by the spaces before `at`, and finds the
 * source by the file and line in `ios.js:12:5`.
 */
const formatFrame = ({ methodName, file, lineNumber, column }: StackFrame) =>
  `    at ${methodName} (${file}:${lineNumber}:${column})`;

/**
 * Each call gives a new promise, but the value is the same object each time, not a copy.
 */
const always =
  (value: unknown): Answer =>
  async () =>
    value;

/** The constants of React Native's modules and of its libraries'. */
export function createConstants({ isIPhone, settings }: SimulatedPhone): Record<string, object> {
  // The version must have three numeric parts: `1.2.3` becomes 1, 2 and 3.
  const [major, minor, patch] = version.split('.').map(Number);
  const size = { ...SCREEN, scale: 2.75, fontScale: 1 };
  // Android reports physical pixels and leaves the division to JavaScript: 1080 / 2.75 is about
  // 393 wide. The density belongs to the scale, as 2.75 × 160 = 440, so change them together.
  const pixels = { width: 1080, height: 2400, scale: 2.75, fontScale: 1, densityDpi: 440 };
  return {
    PlatformConstants: {
      reactNativeVersion: { major, minor, patch, prerelease: null },
      isTesting: false,
      forceTouchAvailable: false,
      isDisableAnimations: false,
      ...(isIPhone
        ? { osVersion: '18.5', systemName: 'iOS', interfaceIdiom: 'phone' }
        : { Version: settings.androidVersion ?? 35, Release: '15', Model: 'Pixel 8', uiMode: 'normal' }),
    },
    DeviceInfo: {
      Dimensions: isIPhone
        ? { window: size, screen: size }
        : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
      isEdgeToEdge: true,
    },
    I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_IN' },
    StatusBarManager: { HEIGHT: 24 },
    AppState: { initialAppState: 'active' },
    BlobModule: isIPhone
      ? { BLOB_URI_SCHEME: 'blob', BLOB_URI_HOST: null }
      : { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'com.veltrabank.plenvia.blobs' },
    RNCSafeAreaContext: {
      initialWindowMetrics: {
        insets: { top: 24, left: 0, right: 0, bottom: 24 },
        frame: { x: 0, y: 0, ...SCREEN },
      },
    },
    SettingsManager: { settings: {} },
    DialogManagerAndroid: {
      buttonClicked: 'buttonClicked',
      dismissed: 'dismissed',
      buttonPositive: -1,
      buttonNegative: -2,
      buttonNeutral: -3,
    },
    KeyboardController: { keyboardBorderRadius: 0 },
  };
}

/** What the functions of React Native, of its libraries and of our own native code answer. Others answer nothing. */
export function createAnswers(phone: SimulatedPhone): Answers {
  const { clock, isIPhone, network, settings, storage, views } = phone;

  /** Asks for a fingerprint or a face. An iPhone's app is inactive below it. */
  async function prompt(sign: (key: KeyObject) => string) {
    // Reads the key at each prompt, because `create` may have replaced it. Without a key the
    // answer is null at once: no wait, and no change of the app's state.
    const { biometricKey } = storage;
    if (!biometricKey) return null;
    if (isIPhone) phone.emit('appStateDidChange', { app_state: 'inactive' });
    // Waits on the phone's clock, so the prompt stays open until that clock has moved on by 150
    // ms. `promptAnswer` is read only afterwards and can still be changed meanwhile.
    await new Promise(resolve => clock.schedule(() => resolve(null), 150));
    // Comes before the outcome is decided, so the app is active again even if the prompt is
    // cancelled or locked.
    if (isIPhone) phone.emit('appStateDidChange', { app_state: 'active' });
    if (phone.promptAnswer === 'locked')
      throw Object.assign(new Error('Too many attempts'), { code: 'locked' });
    // `locked` has thrown by now, and `cancel` returns without signing. Any other answer counts as
    // a success.
    return phone.promptAnswer === 'cancel' ? '' : sign(biometricKey);
  }

  // Both systems share these functions under different module names. The first link is read once,
  // when the answers are created.
  const links: Record<string, Answer> = {
    getInitialURL: always(settings.link ?? null),
    canOpenURL: always(true),
    openURL: async url => void phone.opened.push(url),
  };
  // The two systems declare `sendRequest` differently. On an iPhone the network makes the number
  // of the request and `onId` passes it on, while on Android the app chooses the number itself.
  const requests: Record<string, Answer> = isIPhone
    ? {
        sendRequest({ headers, ...request }, onId) {
          // Turns the headers into pairs: `{ Accept: 'text/html' }` becomes `[['Accept',
          // 'text/html']]`.
          onId(network.send({ ...request, headers: Object.entries(headers) }));
        },
      }
    : {
        sendRequest: (method, url, id, headers, data, responseType, _incremental, timeout, withCredentials) =>
          network.send({ method, url, headers, data, responseType, timeout, withCredentials }, id),
      };

  // Created once and used under both module names below, so an animation started through one can
  // be stopped through the other.
  const animations = createAnimations(phone);

  return {
    IntentAndroid: links,
    LinkingManager: links,
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    Networking: {
      ...requests,
      abortRequest: id => network.abort(id),
      clearCookies: done => done(network.clearCookies()),
    },
    WebSocketModule: {
      connect: (url, _protocols, { headers }, id) => network.openSocket(url, headers, id),
      send: (text, id) => network.sendToSocket(text, id),
      close: (_code, _reason, id) => network.closeSocket(id),
    },
    AppState: { getCurrentAppState: done => done({ app_state: 'active' }) },
    AccessibilityInfo: {
      isTouchExplorationEnabled: done => done(false),
      isAccessibilityServiceEnabled: done => done(false),
      isReduceMotionEnabled: done => done(false),
    },
    AccessibilityManager: {
      getCurrentVoiceOverState: done => done(false),
      getCurrentReduceMotionState: done => done(false),
    },
    Appearance: { getColorScheme: () => 'light' },
    PermissionsAndroid: { checkPermission: always(true), requestPermission: always('granted') },
    ShareModule: { share: always({ action: 'sharedAction' }) },
    ActionSheetManager: { showShareActionSheetWithOptions: (_options, _fail, done) => done(true, null) },
    ImageLoader: { getSize: always([10, 10]), prefetchImage: always(true) },
    DialogManagerAndroid: {
      // Nobody has to tap: after 200 ms the alert reports its positive button, which is -1 in the
      // constants above.
      showAlert: (_config, _fail, done) => clock.schedule(() => phone.guard(done)('buttonClicked', -1), 200),
    },
    AlertManager: {
      // Each button is an object whose key is its number. For `[{ '0': 'OK' }]` the first key
      // gives 0, so the first button is the one tapped. The list needs at least one button.
      alertWithArgs: ({ buttons }, done) =>
        clock.schedule(() => phone.guard(done)(Number(Object.keys(buttons[0])[0]), ''), 200),
    },
    ExceptionsManager: {
      reportException({ message, stack, componentStack }) {
        // Cuts off what React adds to the message, since the components get a part of their own
        // below. A message without that phrase stays whole.
        const [title] = message.split('\n\nThis error is located at:');
        const components = componentStack ? [`Rendered by:${componentStack}`] : [];
        phone.report([title, ...stack.map(formatFrame), ...components].join('\n'));
      },
    },
    DeviceKeys: {
      findSensor: always(settings.hasSensor ? (isIPhone ? 'FaceID' : 'Biometrics') : null),
      // Replaces any earlier key, so later signatures only match the public key returned here. The
      // private key stays in the phone's storage.
      async create() {
        const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
        storage.biometricKey = privateKey;
        return publicKey.export({ type: 'spki', format: 'der' }).toString('base64');
      },
      // The text is signed only once the prompt has succeeded, since `prompt` calls this function
      // last.
      sign: text => prompt(key => createSign('sha256').update(text).sign(key, 'base64')),
    },
    BankServices: { getPushToken: always('firebase-token') },
    WebPages: { areMissing: () => false },
    KeyboardController: {
      viewPositionInWindow: always({ x: 0, y: 0, ...SCREEN }),
    },
    RNGestureHandlerModule: { installUIRuntimeBindings: () => true },
    NativeMicrotasksCxx: { queueMicrotask: callback => queueMicrotask(phone.guard(callback)) },
    NativeIdleCallbacksCxx: {
      // The remaining time is 50 at each question and never runs down, so work that goes on until
      // time is short goes on until it is done.
      requestIdleCallback: callback =>
        clock.schedule(() => phone.guard(callback)({ didTimeout: false, timeRemaining: () => 50 }), 1),
      cancelIdleCallback: id => clock.cancel(id),
    },
    NativePerformanceCxx: {
      // The same clock as the timers and `nativePerformanceNow`, so measured times agree with
      // simulated delays.
      now: () => clock.now,
      timeOrigin: () => 0,
      getSupportedPerformanceEntryTypes: () => [],
    },
    NativeDOMCxx: {
      // React wants its own handle of the parent, not the node. The result is null for a view
      // without a parent, and also directly below a root, whose handle is null.
      getParentNode: node => views.parentOf(node)?.handle ?? null,
      // Compares by tag, because each change makes a new node: the app may hold an older one of a
      // view that is still there.
      isConnected: ({ tag }: ViewNode) => Boolean(views.find(tag)),
      compareDocumentPosition: (one: ViewNode, other: ViewNode) => views.comparePositions(one, other),
      measure: views.fabric.measure,
      measureInWindow: views.fabric.measureInWindow,
      measureLayout: views.fabric.measureLayout,
      getBoundingClientRect: views.fabric.getBoundingClientRect,
    },
  };
}
