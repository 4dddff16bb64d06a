import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PixelRatio, Text } from 'react-native';
import { showInfoToast } from '#/core/toasts';
import { SwipeableModal } from '../sheets/SwipeableModal';
import { AppToast } from './AppToast';

const moved = () => act(() => new Promise(done => setTimeout(done, 600)));

afterEach(() => jest.useRealTimers());

/** Whether a text is inside a sheet's modal. */
function isOnSheet(text: string) {
  for (let at = screen.getByText(text).parent; at; at = at.parent) if (at.type === 'Modal') return true;
  return false;
}

test('toasts show in the window in front, whatever opens and closes meanwhile', async () => {
  const app = (sheet?: string) => (
    <>
      <AppToast />
      {['Code', 'Stopped'].map(name => (
        <SwipeableModal key={name} isVisible={name === sheet}>
          <Text>{name}</Text>
        </SwipeableModal>
      ))}
    </>
  );
  const { rerender } = await render(app('Code'));
  await moved();
  await act(() => showInfoToast('Not now'));
  await rerender(app('Stopped'));
  await moved();
  expect(isOnSheet('Not now')).toBe(true);
  await act(() => showInfoToast('Later'));
  expect(isOnSheet('Later')).toBe(true);
  await rerender(app());
  expect(isOnSheet('Later')).toBe(false);
});

test('a toast isn’t cut earlier with larger letters', async () => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(3.5);
  await render(<AppToast />);
  await act(() => showInfoToast('Your portfolio is too small'));
  expect((await screen.findByText('Your portfolio is too small')).props.numberOfLines).toBe(21);
});

test('a toast that is held until its time is over disappears with the touch', async () => {
  await render(<AppToast />);
  await act(() => showInfoToast('Saved'));
  await screen.findByText('Saved');
  jest.useFakeTimers({ now: Date.now() });
  await act(() => showInfoToast('Sent'));
  const touch = { touchHistory: { touchBank: [] } };
  await fireEvent(screen.getByTestId('toastAnimatedContainer'), 'responderGrant', touch);
  await act(() => jest.advanceTimersByTime(5000));
  await fireEvent(screen.getByTestId('toastAnimatedContainer'), 'responderRelease', touch);
  await fireEvent(screen.getByText('Sent'), 'touchEnd');
  expect(screen.queryByText('Sent')).toBeNull();
});
