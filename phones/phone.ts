import { test as base, type SandboxBank } from '../e2e/bank';
import { shortenStacks } from './device/bundle';
import { tapOn } from './device/expoModules';
import type { OS } from './device/nativeApi';
import { scrolledTo } from './device/nativeViews';
import { type Settings, SimulatedPhone, Storage } from './device/SimulatedPhone';
import { isSheet, type ViewNode } from './device/viewNode';
import { followLink } from './followLink';
import { type ControlOptions, isSwitch, type Name, Screen } from './Screen';

export interface PhoneOptions {
  os: OS;
}

const MPIN = '1357';
/** How long a customer waits for something, in milliseconds of the phone's time. */
const PATIENCE = 20_000;
/** What a phone contains after the first start of the app. */
const USED = {
  lookoutSDKAppPermissions: JSON.stringify({ locationPermission: false, isAllowedScan: true }),
  appVersion: '"1.0.0"',
  CROSS_BTN_ACCESSED: 'true',
};

/** Playwright itself reports promises that nobody catches. */
function shortenRejection(error: unknown) {
  const { stack } = Object(error) as Partial<Error>;
  if (stack) Object.assign(error as Error, { stack: shortenStacks(stack) });
}

/** Each test has its own bank and phone. It fails if the phone has had a problem, even if everything looked right. */
export const test = base.extend<PhoneOptions & { phone: Phone }>({
  os: ['android', { option: true }],
  phone: async ({ os, bank }, use, info) => {
    const phone = new Phone(os, bank);
    process.prependListener('unhandledRejection', shortenRejection);
    await use(phone);
    process.off('unhandledRejection', shortenRejection);
    const problems = phone.problems().join('\n');
    phone.close();
    if (!problems) return;
    // Playwright shows only the first error of a test.
    if (info.status !== info.expectedStatus) console.log(problems);
    // The error's own stack would only lead here.
    else throw Object.assign(new Error(problems), { stack: undefined });
  },
});

export { expect } from '@playwright/test';

/** What a customer does with a phone. The phone's time passes only during these steps. */
export class Phone {
  private device?: SimulatedPhone;
  private storage = new Storage();
  private readonly others: Phone[] = [];
  /** From before the last restart. */
  private earlierProblems: string[] = [];

  constructor(
    readonly os: OS,
    readonly bank: SandboxBank,
  ) {}

  get simulated() {
    if (!this.device) throw new Error('The app hasn’t been started');
    return this.device;
  }

  private get screen() {
    return new Screen(this.simulated.views);
  }

  /** A second phone. */
  another() {
    const phone = new Phone(this.os, this.bank);
    this.others.push(phone);
    return phone;
  }

  /** Starts the app on a seeded customer's phone, or on one that nobody has used ("NEW"). */
  async start(owner: string, settings: Partial<Settings> = {}) {
    if (this.device) this.earlierProblems = this.problems();
    this.device?.close();
    if (owner !== 'NEW')
      for (const [key, value] of Object.entries(USED)) this.storage.settings.set(key, value);
    this.device = new SimulatedPhone(this.os, this.bank.url, { owner, ...settings }, this.storage);
    await this.settle();
  }

  /** The phone has closed the app without notice. Only what is stored survives. */
  async restart(settings: Partial<Settings> = {}) {
    await this.start(this.simulated.settings.owner, { ...this.simulated.settings, ...settings });
  }

  /** Everything that went wrong, even if the customer didn't notice. */
  problems(): string[] {
    const hasErrorPage = this.device && this.screen.has(/^Somethings went/);
    return [
      ...this.earlierProblems,
      ...(this.device?.problems ?? []),
      ...(hasErrorPage ? [`The error page shows. ${this.describe()}`] : []),
      ...this.others.flatMap(other => other.problems()),
    ];
  }

  close() {
    this.device?.close();
    for (const other of this.others) other.close();
  }

  async signIn(owner: string, settings?: Partial<Settings>) {
    await this.start(owner, settings);
    await this.typeMpin();
    await this.see('Discover');
  }

  async typeMpin(mpin = MPIN) {
    await this.fill(/mPIN/i, mpin);
  }

  /** Lets time pass on the phone. */
  wait = (milliseconds: number) => this.simulated.clock.pass(milliseconds);

  /** Waits until the phone has drawn everything, and the screen accepts taps. */
  async settle() {
    const { clock, views } = this.simulated;
    for (const end = clock.now + 3000; clock.now < end; ) {
      await this.wait(100);
      if (clock.now - views.changedAt >= 300) return;
    }
  }

  /** Waits until `find` returns something. */
  async until<Found>(find: () => Found | Promise<Found>, what: string): Promise<NonNullable<Found>> {
    for (const end = this.simulated.clock.now + PATIENCE; ; await this.wait(50)) {
      const found = await find();
      if (found) return found;
      if (this.simulated.clock.now > end) throw this.missing(what);
    }
  }

  private missing(what: string) {
    const error = new Error(`There never was ${what}.\n${this.describe()}`);
    // So that Playwright shows the line of the test, not of this file.
    error.stack = error.stack?.replace(/\n +at .*\bphone\.ts:.*/g, '');
    return error;
  }

  see = (text: Name) => this.until(() => this.screen.has(text), `the text ${text}`);
  /** Waits for a screen, by its route. */
  at = (screen: string) => this.until(() => this.routes().includes(screen), `the screen ${screen}`);

  /**
   * Presses a control by its name, or whatever has this text. Waits until it can be pressed. `slip` is how far the finger
   * moves sideways meanwhile.
   */
  async press(
    name: Name,
    { times = 1, slip = 0, ...options }: ControlOptions & { times?: number; slip?: number } = {},
  ) {
    const node = await this.findSettled(
      () => this.screen.control(name, options),
      `a ${options.role ?? 'button'} named ${name}`,
    );
    for (let i = 0; i < times; i++) await this.touch(node, slip);
    await this.wait(200);
  }

  /** Finds it once the screen has come to rest: only then would a customer touch it. */
  private async findSettled(find: () => ViewNode | undefined, what: string) {
    await this.until(find, what);
    await this.settle();
    return this.until(find, what);
  }

  tick = (name: Name) => this.press(name, { role: 'checkbox' });

  async pressTabs() {
    for (const { tag } of this.screen.tabs()) {
      const tab = this.simulated.views.find(tag);
      if (tab) await this.touch(tab);
      await this.settle();
    }
  }

  private async touch(node: ViewNode, slip = 0) {
    if (isSwitch(node)) {
      const { on, value } = node.props;
      const { views, isIPhone } = this.simulated;
      return views.event(node, 'topChange', { value: !(isIPhone ? value : on) });
    }
    await this.moveFinger(node, slip ? [5, 5 + slip] : [5]);
  }

  /** Swipes sideways over a card of a pager. On an iPhone, the pager ends the card's touch. */
  async swipe(name: Name) {
    const card = await this.findSettled(() => this.screen.control(name), `a card named ${name}`);
    await this.moveFinger(card, [200, 170, 100], this.simulated.isIPhone ? 'topTouchCancel' : 'topTouchEnd');
    await this.settle();
  }

  /** A touch, with the finger's distances from the left. */
  private async moveFinger(node: ViewNode, positions: number[], end = 'topTouchEnd') {
    const { views, clock } = this.simulated;
    const send = (type: string, pageX: number, isDown = true) => {
      const point = { pageX, pageY: 5, locationX: 1, locationY: 1 };
      const finger = { ...point, identifier: 0, target: node.tag, timestamp: clock.now, force: 0 };
      views.event(node, type, { ...finger, touches: isDown ? [finger] : [], changedTouches: [finger] });
    };
    const [start, ...moves] = positions;
    send('topTouchStart', start);
    for (const position of moves) send('topTouchMove', position);
    await this.wait(60);
    send(end, positions.at(-1)!, false);
    await this.wait(20);
  }

  /** Types a text into a field, key by key, in place of what it contains. */
  async fill(label: Name, text: string) {
    const field = await this.findSettled(() => this.screen.field(label), `the field ${label}`);
    const { keyboard, views } = this.simulated;
    await keyboard.type(field, text);
    await this.settle();
    const current = views.find(field.tag);
    if (!current) return;
    const { text: shown } = keyboard.textIn(current);
    const { text: wanted = shown } = current.props;
    if (wanted !== shown) this.simulated.report(`${label} shows “${shown}” instead of “${wanted}”`);
  }

  /** Chooses an option of a field that opens a list. */
  async choose(field: Name, option: Name, confirm?: string) {
    await this.press(field);
    await this.press(option);
    if (confirm) await this.press(confirm);
  }

  /** Turns a wheel, as a screen reader does. */
  async turn(wheel: string, rows: number) {
    const { views } = this.simulated;
    for (let i = 0; i < Math.abs(rows); i++) {
      const node = await this.until(() => this.screen.control(wheel), `the wheel ${wheel}`);
      views.event(node, 'topAccessibilityAction', { actionName: rows > 0 ? 'increment' : 'decrement' });
      await this.wait(50);
    }
  }

  /** Follows a link of the open web page. */
  async follow(link: string) {
    const findPage = () => this.screen.nodes().findLast(({ view }) => view === 'RNCWebView');
    await followLink(this.simulated, await this.until(findPage, 'a web page'), link);
    await this.settle();
  }

  async scroll(distance = 1300) {
    const { views } = this.simulated;
    for (const node of this.screen.nodes().filter(({ view }) => /ScrollView$/.test(view)))
      for (const type of ['topScrollBeginDrag', 'topScroll', 'topScrollEndDrag', 'topMomentumScrollEnd'])
        views.event(node, type, scrolledTo(0, distance));
    await this.settle();
  }

  /** Android's Back button. An iPhone has the one on the screen. */
  async back() {
    await this.settle();
    const { isIPhone, views, emit } = this.simulated;
    if (isIPhone) return this.press(/^(Go )?Back$/);
    const sheet = views.all().findLast(isSheet);
    if (sheet) views.event(sheet, 'topRequestClose');
    else emit('hardwareBackPress', null);
    await this.settle();
  }

  /** An iPhone's swipe from the left edge. Returns whether the screen allows it. */
  async swipeBack() {
    const { views } = this.simulated;
    const screen = this.screen
      .nodes()
      .findLast(node => node.view === 'RNSScreen' && (views.parentOf(node)?.children.length ?? 0) > 1);
    if (!screen || screen.props.gestureEnabled === false) return false;
    // The app only hears of it once the screen has gone.
    for (const type of ['topWillDisappear', 'topDisappear', 'topDismissed'])
      views.event(screen, type, { dismissCount: 1 });
    await this.settle();
    return true;
  }

  /** Opens another app for a while. A link or a notification there reaches this one just before the customer is back. */
  async leave(milliseconds: number, tap = () => {}) {
    const { emit, isIPhone } = this.simulated;
    if (isIPhone) emit('appStateDidChange', { app_state: 'inactive' });
    emit('appStateDidChange', { app_state: 'background' });
    await this.wait(milliseconds);
    tap();
    emit('appStateDidChange', { app_state: 'active' });
    await this.settle();
  }

  openLink = (url: string) => this.leave(1000, () => this.simulated.emit('url', { url }));

  /** Taps a notification of the bank. While the app is open, only Android shows them. */
  async tapNotification(data: object) {
    const { isIPhone, expoModule } = this.simulated;
    const tap = tapOn(data, isIPhone);
    const { notification } = tap;
    const report = () => expoModule('ExpoNotificationsEmitter').emit('onDidReceiveNotificationResponse', tap);
    if (isIPhone) return this.leave(1000, report);
    const id = notification.request.identifier;
    expoModule('ExpoNotificationsHandlerModule').emit('onHandleNotification', { id, notification });
    await this.settle();
    report();
    await this.settle();
  }

  /** Leaves the phone alone until the app locks. */
  async lock() {
    await this.wait(300_001);
    await this.at('signInMpin');
  }

  /** Opens any screen. */
  async open(route: string, params?: object) {
    this.simulated.module('src/core/navigation/navigation.ts').navigate(route, params);
    await this.settle();
  }

  /** The current screen, after the navigators around it. */
  routes() {
    const names: string[] = [];
    const { navigationRef } = this.simulated.module('src/core/navigation/navigation.ts');
    for (let state = navigationRef.getRootState(); state; ) {
      const route = state.routes[state.index ?? state.routes.length - 1];
      names.push(route.name);
      state = route.state;
    }
    return names;
  }

  private describe = () => `The screen is ${this.routes().join(' - ')}.\n${this.screen.describe()}`;

  /** Places the order whose cart or basket is open, up to its code. */
  async placeOrder(button = 'Place Order') {
    await this.tick(/Terms and Conditions/);
    await this.press('Accept');
    await this.press(button);
  }

  async enterCode() {
    await this.fill('OTP', '123456');
    await this.press('Verify');
  }
}
