/*
 * Renders sheets and dialogs as a screen would and checks what customers see while these open,
 * wait for each other and close. Three kinds of time are in use: `moved` lets real time pass for
 * the animations, `advanceClock` moves the app's own clock, and Jest's fake timers serve where
 * single milliseconds count. The session state and the `events` log are shared by the tests, while
 * toasts and navigation are mocked.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Keyboard, Linking, Text, type ViewProps } from 'react-native';
import { registerEventLog } from '#/core/analytics/analytics';
import { advanceClock } from '#/core/clock';
import { pushOnce } from '#/core/navigation/navigation';
import { setSessionState } from '#/core/session/state';
import { showErrorToast } from '#/core/toasts';
import { crashReporter } from '#/platform/crashReporter';
import { ModalView } from '../../packages/ModalView';
import { RedirectingBox, redirectMessage } from '../notices/RedirectingBox';
import { BottomModalWithDualButton } from './BottomModal';
import { BottomSheetModal } from './BottomSheetModal';
import { CapitalGainFeatureModal } from './CapitalGainFeatureModal';
import { FeedbackModal } from './FeedbackModal';
import { FilterColumns } from './FilterPanel';
import { InflationAdjustmentModal } from './InflationAdjustmentModal';
import { ScrollableSwipeableModal } from './ScrollableSwipeableModal';
import { SwipeableModal } from './SwipeableModal';

// On Android, this view ignores `pointerEvents`.
jest.mock('#/platform/GestureRoot', () => {
  // Jest lifts this mock above the imports, so the factory has to load what it needs by itself.
  const { GestureHandlerRootView } = require('react-native-gesture-handler');
  // Leaves out `style`, and with it a `pointerEvents` set there. The test of the second tap must
  // therefore pass without the help of that setting.
  return { GestureRoot: ({ style: _, ...props }: ViewProps) => <GestureHandlerRootView {...props} /> };
});
jest.mock('#/core/toasts');
jest.mock('#/core/navigation/navigation');

/**
 * Keeps only the titles of logged events. The last test compares the whole list, so nothing may be
 * left in it from earlier tests by then.
 */
const events = jest.fn();
registerEventLog((_kind, title) => events(title));

beforeEach(() => {
  // The last test's sheet has closed.
  advanceClock(500);
  // A test that fails while the app is locked would otherwise hide the sheets of the tests after
  // it.
  setSessionState('signedIn');
});
// `moved` waits for a real `setTimeout`. With fake timers left on, it would never finish.
afterEach(() => jest.useRealTimers());

/**
 * Half a second of real time, inside `act` so that the state changes of the animations are
 * rendered before the next check.
 */
const moved = () => act(() => new Promise(done => setTimeout(done, 500)));

test('a locked app only shows the sheets of the sign-in', async () => {
  const sheets = (isRefused: boolean) => (
    <>
      <SwipeableModal isVisible>
        <Text>My savings</Text>
      </SwipeableModal>
      <SwipeableModal isVisible={isRefused} showWhileLocked>
        <Text>Try again</Text>
      </SwipeableModal>
    </>
  );
  const { rerender } = await render(sheets(false));
  expect(await screen.findByText('My savings')).toBeTruthy();
  // The savings sheet disappears although its `isVisible` stays true: the lock overrides the prop.
  await act(() => setSessionState('locked'));
  expect(screen.queryByText('My savings')).toBeNull();
  await rerender(sheets(true));
  expect(await screen.findByText('Try again')).toBeTruthy();
  await act(() => setSessionState('signedIn'));
  // The sheet of the sign-in has to leave before the other one can come back, which is why the
  // check waits for `moved`.
  await rerender(sheets(false));
  await moved();
  expect(screen.getByText('My savings')).toBeTruthy();
});

test('customers with a screen reader can close a sheet that has no buttons', async () => {
  const onClose = jest.fn();
  await render(
    <SwipeableModal isVisible onBackdropPress={onClose}>
      <Text>Transactions</Text>
    </SwipeableModal>,
  );
  const sheet = await screen.findByText('Transactions');
  // The event is fired at the text and climbs to the nearest parent that handles it, here the
  // sheet.
  await fireEvent(sheet, 'accessibilityEscape');
  expect(onClose).toHaveBeenCalledTimes(1);
  // Only with a screen reader. By default, Back leaves the sheet open.
  await fireEvent(sheet, 'requestClose');
  expect(onClose).toHaveBeenCalledTimes(1);
  // Holds for one call only, so that the next `requestClose` is the only one that meets a screen
  // reader. This sheet has no `handleBackButton`, so the closing has to come through
  // `onBackdropPress`.
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
  await fireEvent(sheet, 'requestClose');
  expect(onClose).toHaveBeenCalledTimes(2);
});

test('on an iPhone, a sheet closes the keyboard, which would otherwise come back after it', async () => {
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
  await render(
    <SwipeableModal isVisible>
      <Text>Folios</Text>
    </SwipeableModal>,
  );
  await screen.findByText('Folios');
  expect(closeKeyboard).toHaveBeenCalled();
});

// An iPhone can't show two modals at once, and drops the second.
test('shows one sheet at a time: the next one waits, an urgent one goes first', async () => {
  // The birthday sheet always asks to be shown, so it is the one that waits. The last two sheets
  // are urgent whenever they are visible.
  const sheets = (isAsking: boolean, isStopped: boolean, isUnsafe = false) => (
    <>
      <SwipeableModal isVisible={isAsking}>
        <Text>Type the code</Text>
        <SwipeableModal isVisible>
          <Text>Over the code</Text>
        </SwipeableModal>
      </SwipeableModal>
      <SwipeableModal isVisible>
        <Text>Happy birthday</Text>
      </SwipeableModal>
      <SwipeableModal isVisible={isStopped} isUrgent={isStopped}>
        <Text>Stopped</Text>
      </SwipeableModal>
      <SwipeableModal isVisible={isUnsafe} isUrgent={isUnsafe}>
        <Text>Unsafe Wi-Fi</Text>
      </SwipeableModal>
    </>
  );
  // The texts of all sheets on screen, in the order of the tree. Comparing the full list also
  // catches a sheet that should have gone.
  const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);
  const { rerender } = await render(sheets(true, false));
  await moved();
  // A nested sheet shows together with its parent. Only the separate birthday sheet has to wait.
  expect(shown()).toEqual(['Type the code', 'Over the code']);
  await rerender(sheets(true, true));
  await moved();
  // An urgent sheet pushes out one that is already open, along with the sheet nested in it.
  expect(shown()).toEqual(['Stopped']);
  await rerender(sheets(true, true, true));
  await moved();
  // Urgent sheets don't push each other out: the second waits for the first.
  expect(shown()).toEqual(['Stopped']);
  await rerender(sheets(true, false, true));
  await moved();
  // The waiting urgent sheet goes ahead of the code sheet, which was open earlier.
  expect(shown()).toEqual(['Unsafe Wi-Fi']);
  await rerender(sheets(true, false));
  await moved();
  // The sheet that was pushed out returns by itself, and still comes before the birthday.
  expect(shown()).toEqual(['Type the code', 'Over the code']);
  await rerender(sheets(false, false));
  await moved();
  expect(shown()).toEqual(['Happy birthday']);
});

test('the next sheet leaves an iPhone time to close the last one', async () => {
  // The refs note when the first text goes away and when the second one appears. React calls a ref
  // with null on removal, hence the opposite conditions.
  const changes: number[] = [];
  const sheets = (isAsking: boolean) => (
    <>
      <SwipeableModal isVisible={isAsking}>
        <Text ref={text => void (text || changes.push(Date.now()))}>Skip the nominee?</Text>
      </SwipeableModal>
      <SwipeableModal isVisible={!isAsking}>
        <Text ref={text => void (text && changes.push(Date.now()))}>Type the code</Text>
      </SwipeableModal>
    </>
  );
  const { rerender } = await render(sheets(true));
  await moved();
  await rerender(sheets(false));
  await screen.findByText('Type the code');
  // Inline refs are new functions on each render, so React may call them with null while the text
  // stays. Only the last two entries are sure to be the real closing and opening.
  const [closed, opened] = changes.slice(-2);
  expect(opened - closed).toBeGreaterThan(40);
});

test('a sheet only shows over its own screen', async () => {
  let isFocused = false;
  const listeners = new Set<() => void>();
  // Ignores the event's name: listeners for focus and for blur are all called at each turn.
  const addListener = (_event: string, listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };
  const turn = (to: boolean) =>
    act(async () => {
      // The flag changes before the listeners run, so that one which asks `isFocused()` gets the
      // new answer.
      isFocused = to;
      for (const listener of listeners) listener();
      await new Promise(done => setTimeout(done, 500));
    });
  await render(
    <NavigationContext.Provider value={{ isFocused: () => isFocused, addListener } as never}>
      <SwipeableModal isVisible>
        <Text>Choose a folio</Text>
      </SwipeableModal>
    </NavigationContext.Provider>,
  );
  // `isVisible` is true from the start, but the screen doesn't have the focus yet.
  expect(screen.queryByText('Choose a folio')).toBeNull();
  await turn(true);
  expect(screen.getByText('Choose a folio')).toBeTruthy();
  await turn(false);
  expect(screen.queryByText('Choose a folio')).toBeNull();
});

// Below the sheet, the search field still has the focus. By default, a list would only take the tap to close the keyboard.
test('after a search, the first tap on a filter counts on phones before Android 11', async () => {
  await render(
    <ScrollableSwipeableModal isVisible>
      <FilterColumns tabs={[{ label: 'dashboard.filter', rows: [] }]} openTab={0} onOpenTab={jest.fn()} />
    </ScrollableSwipeableModal>,
  );
  await screen.findByRole('tab');
  // Looks for the native scroll views, whichever component they come from. The expected list has
  // exactly three entries, so a further list fails the test until it is added here, even with the
  // right setting.
  const lists = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  expect(lists.map(({ props }) => props.keyboardShouldPersistTaps)).toEqual([
    'handled',
    'handled',
    'handled',
  ]);
});

test('a list sheet reports each closing once', async () => {
  const onDismiss = jest.fn();
  const sheet = (visible: boolean, isWarned = false) => (
    <>
      <BottomSheetModal visible={visible} snapPoints={['90%']} onDismiss={onDismiss} />
      <SwipeableModal isVisible={isWarned} isUrgent={isWarned} />
    </>
  );
  const { rerender } = await render(sheet(true));
  // The urgent sheet pushes the list out while `visible` stays true. This must not count as a
  // closing, as the caller still wants the list open.
  await rerender(sheet(true, true));
  await moved();
  // The sheet has only made room for the urgent one.
  expect(onDismiss).not.toHaveBeenCalled();
  await rerender(sheet(true));
  await moved();
  // The only real closing: the caller itself sets `visible` to false.
  await rerender(sheet(false));
  await moved();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('a second tap on a closing sheet does nothing', async () => {
  const confirm = jest.fn();
  const sheet = (isVisible: boolean) => (
    <BottomModalWithDualButton
      isVisible={isVisible}
      rightButtonLabel="Pay"
      onPressRightButton={confirm}
      onPressLeftButton={jest.fn()}
    />
  );
  const { rerender } = await render(sheet(true));
  // Found once and kept, so that the second press goes to the same button after the sheet was told
  // to close.
  const pay = screen.getByText('Pay');
  await fireEvent.press(pay);
  // No `moved` follows, so the second press comes while the sheet is still on its way out.
  await rerender(sheet(false));
  await fireEvent.press(pay);
  expect(confirm).toHaveBeenCalledTimes(1);
});

test.each([
  ['sheet', (isOpen: boolean) => <SwipeableModal isVisible={isOpen} />],
  ['package’s dialog', (isOpen: boolean) => <ModalView visible={isOpen} />],
])('a closing %s covers the page until a double tap is over', async (_, modal) => {
  const { rerender } = await render(modal(true));
  await moved();
  // Fake time starts only after the opening has run in real time, and at the present moment, so
  // that the clock doesn't jump.
  jest.useFakeTimers({ now: Date.now() });
  await rerender(modal(false));
  // Still there after 290 ms and gone after 310 ms: the cover ends between the two.
  await act(() => jest.advanceTimersByTime(290));
  expect(screen.toJSON()).not.toBeNull();
  await act(() => jest.advanceTimersByTime(20));
  expect(screen.toJSON()).toBeNull();
});

test('a redirect notice asks to be closed once each time it shows, and never after it was hidden', async () => {
  jest.useFakeTimers({ now: Date.now() });
  const onClose = jest.fn();
  const box = (isVisible: boolean, timer?: number) => (
    <RedirectingBox isVisible={isVisible} onClose={onClose} timer={timer} />
  );
  // A timer of 0 doesn't close the notice at once: nothing has happened after 2.5 seconds, and one
  // call has come by 7.5. The second render with equal props must not add another call.
  const { rerender } = await render(box(true, 0));
  await rerender(box(true, 0));
  advanceClock(2500);
  expect(onClose).not.toHaveBeenCalled();
  advanceClock(5000);
  expect(onClose).toHaveBeenCalledTimes(1);
  await rerender(box(false));
  await rerender(box(true));
  // Hidden again before its time was up, so the count has to stay at 1 however long the clock runs
  // on.
  await rerender(box(false));
  advanceClock(5000);
  expect(onClose).toHaveBeenCalledTimes(1);
});

// The rows show which reason wins when several are set. `isVELTRASecurities` beats `SIDKIM`, which
// beats `msg`, and an empty `msg` gives the general text.
test.each([
  [{ isNTB: true, isVELTRASecurities: true }, 'common.we_are_redirecting_to_open_one'],
  [{ isVELTRASecurities: true, SIDKIM: true }, 'common.veltra_securities_redirecting_text'],
  [{ SIDKIM: true, msg: 'common.all' as const }, 'common.redirecting_veltra_text'],
  [{ msg: 'common.all' as const }, 'common.all'],
  [{ msg: '' as const }, 'common.redirecting_text'],
])('%p says %s', (reason, message) => expect(redirectMessage(reason)).toBe(message));

test('an inflation-adjusted amount can’t be chosen when there is none', async () => {
  const setInflationAmount = jest.fn();
  const onClose = jest.fn();
  const sheet = (targetMonth: number) => (
    <InflationAdjustmentModal
      isVisible
      targetAmount="5,00,000"
      selectedRate="9"
      targetMonth={targetMonth}
      setInflationAmount={setInflationAmount}
      onClose={onClose}
    />
  );
  // With 11 months to go there is no adjusted amount, so the press does nothing. From 12 months
  // there is one.
  const { rerender } = await render(sheet(11));
  await fireEvent.press(screen.getByText(/^Use inflation adjusted amount/));
  expect(onClose).not.toHaveBeenCalled();

  await rerender(sheet(12));
  await fireEvent.press(screen.getByText(/^Use inflation adjusted amount/));
  // One year at 9 %: 500,000 × 1.09 = 545,000, passed on without separators.
  expect(setInflationAmount).toHaveBeenCalledWith('545000');
  // The first argument tells the choice, 0 for the adjusted amount and 1 for the original. The
  // second is the selected rate.
  expect(onClose).toHaveBeenCalledWith(0, 9);

  await fireEvent.press(screen.getByText('8%'));
  await fireEvent.press(screen.getByText('Use original amount'));
  expect(onClose).toHaveBeenLastCalledWith(1, 8);
  // Still the one call from before: choosing the original amount doesn't set an adjusted one.
  expect(setInflationAmount).toHaveBeenCalledTimes(1);
});

test('the rating sheet stays open until the store has opened', async () => {
  const onClose = jest.fn();
  // The first attempt to open the store fails. Until a rating is chosen, the button must not even
  // try.
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(new Error('no store'));
  await render(<FeedbackModal isVisible onClose={onClose} />);
  await fireEvent.press(screen.getByText('Submit Rating'));
  expect(open).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByLabelText('3 / 5'));
  await fireEvent.press(screen.getByText('Submit Rating'));
  expect(showErrorToast).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();

  open.mockResolvedValueOnce();
  advanceClock(1);
  await fireEvent.press(screen.getByText('Submit Rating'));
  expect(onClose).toHaveBeenCalledTimes(1);
});

// Each row has the statement's props, the button's label, the arguments of the callback, and
// whether the press opens a page of the app. `NO_DATA` in place of a URL leads to that page, a
// real URL doesn't.
test.each([
  [{}, 'Explore', [false, true, false], true],
  [{ isStatementDownloaded: true, mfCentralReportURL: 'NO_DATA' }, 'Open Now', [false, true, true], true],
  [{ isStatementDownloaded: true, mfCentralReportURL: 'https://x' }, 'Open Now', [false, true, true], false],
])('the card of the capital-gains statement %p', async (statement, button, report, leadsToReports) => {
  const listener = jest.fn();
  const clear = jest.fn();
  await render(
    <CapitalGainFeatureModal
      isVisible
      {...statement}
      capitalGainPopupCallback={listener}
      setMFCentralReportURL={clear}
    />,
  );
  await fireEvent.press(screen.getByText(button));
  expect(listener).toHaveBeenCalledWith(...report);
  expect(pushOnce).toHaveBeenCalledTimes(leadsToReports ? 1 : 0);
  expect(clear).toHaveBeenCalledWith('');
});

test('a question tracks its openings and its named buttons, and is logged for crash reports by its title', async () => {
  const trail = jest.spyOn(crashReporter, 'log');
  const onLeft = jest.fn();
  const question = (isVisible: boolean) => (
    <BottomModalWithDualButton
      isVisible={isVisible}
      title="Sell all?"
      trackingPageName="Question"
      trackingRightButtonName="Yes"
      onPressRightButton={() => {}}
      onPressLeftButton={onLeft}
    />
  );
  const { rerender } = await render(question(true));
  // The left button has no tracking name. Its handler runs, but the list of events below has no
  // entry for it.
  await fireEvent.press(screen.getByText('Cancel'));
  await fireEvent.press(screen.getByText('Okay'));
  await rerender(question(false));
  await rerender(question(true));
  expect(onLeft).toHaveBeenCalledTimes(1);
  // `Question` is there twice because the sheet opened twice.
  expect(events.mock.calls.flat()).toEqual(['Question', 'Yes', 'Question']);
  expect(trail).toHaveBeenCalledWith('[MODAL]: Modal Loaded: Sell all?');
});
