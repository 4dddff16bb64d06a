/*
 * Plays the part of the views that act on their own. `ViewTree` calls `showView` once for each
 * view that a commit adds, and `runCommand` when the app calls a function of a view. Both answer
 * through `views.event` with a delay in milliseconds, so that the events come later on the phone's
 * clock and in the order of their delays. Focus and text are left to the keyboard.
 */
import type { SimulatedPhone } from './SimulatedPhone';
import { isField, isSheet, SCREEN, type ViewNode } from './viewNode';

/** What the phone's own views do when they appear. */
export function showView({ views, keyboard }: SimulatedPhone, node: ViewNode) {
  if (isSheet(node)) views.event(node, 'topShow', {}, 20);
  if (node.view === 'RNSScreen') {
    views.event(node, 'topWillAppear', {}, 20);
    views.event(node, 'topAppear', {}, 60);
    // Runs at once, during the commit, and so before the two events above.
    keyboard.blurCovered(node);
  }
  if (node.view === 'RNCViewPager') {
    const { initialPage: position = 0 } = node.props;
    views.event(node, 'topPageSelected', { position }, 20);
  }
  if (node.view === 'RNCWebView') {
    // `newSource` wins over `source`. With neither, the empty object lets the default address
    // apply.
    const { uri = 'about:blank' } = node.props.newSource ?? node.props.source ?? {};
    const page = { url: uri, title: '', canGoBack: false, canGoForward: false, lockIdentifier: 0 };
    views.event(node, 'topLoadingStart', { ...page, loading: true, navigationType: 'other' }, 20);
    views.event(node, 'topLoadingFinish', { ...page, loading: false }, 120);
  }
}

export const scrolledTo = (x: number, y: number) => ({
  contentOffset: { x, y },
  contentSize: { width: SCREEN.width, height: 3000 },
  layoutMeasurement: { width: SCREEN.width, height: 700 },
  contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
  zoomScale: 1,
});

/** What they do when the app calls one of their functions. */
export function runCommand(
  { views, keyboard }: SimulatedPhone,
  node: ViewNode,
  command: string,
  args: unknown[],
) {
  // These commands count only for fields. Other views with a command of the same name fall through
  // to the checks below.
  if (isField(node)) {
    if (command === 'focus') keyboard.focus(node);
    if (command === 'blur') keyboard.blur(node);
    if (command === 'setTextAndSelection')
      keyboard.setText(node, ...(args as [number, string | null, number]));
  }
  // Matches each command that begins this way, so animated and immediate changes give the same
  // sequence. The page is reported as selected last, at 50 ms, after the view is idle.
  if (command.startsWith('setPage')) {
    const [position] = args;
    views.event(node, 'topPageScrollStateChanged', { pageScrollState: 'settling' }, 5);
    views.event(node, 'topPageScroll', { position, offset: 0 }, 40);
    views.event(node, 'topPageScrollStateChanged', { pageScrollState: 'idle' }, 45);
    views.event(node, 'topPageSelected', { position }, 50);
  }
  if (command === 'scrollTo')
    views.event(node, 'topScroll', scrolledTo(Number(args[0]), Number(args[1])), 10);
  if (command === 'play') views.event(node, 'topAnimationFinish', { isCancelled: false }, 300);
}
