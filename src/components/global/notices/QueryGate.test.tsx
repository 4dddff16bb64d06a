import { onlineManager } from '@tanstack/react-query';
import { render, renderHook, screen, userEvent } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import '#/core/i18n/i18n';
import { useDataLoadRetryToast } from '#/core/query/useDataLoadRetryToast';
import { Text } from '../Text';
import { QueryGate } from './QueryGate';

const loadOf = (isFailing: boolean) => ({ isFailing, tryAgain: jest.fn() });

afterEach(() => onlineManager.setOnline(true));

test.each([
  ['nothing has arrived', undefined, false, undefined],
  ['a read fails', undefined, true, 'Oh no! Somethings went Wrong'],
  ['there is nothing', [], false, 'empty'],
  ['there is no account', {}, false, 'empty'],
  ['rows stay when reloading them fails', ['a'], true, 'a'],
  ['a zero is a value', 0, false, '0'],
])('%s', async (_, data, isFailing, text) => {
  await render(
    <QueryGate
      queries={[loadOf(isFailing)]}
      data={data as string[]}
      empty={<Text variant="text14">empty</Text>}
    >
      {rows => <Text variant="text14">{String(rows)}</Text>}
    </QueryGate>,
  );
  expect(screen.queryAllByText(/./)[0]?.children[0]).toBe(text);
});

test('shows at once that there is no connection, and retries only what has failed', async () => {
  const queries = [loadOf(false), loadOf(true)];
  onlineManager.setOnline(false);
  await render(<QueryGate queries={queries} />);
  expect(screen.getByText('No internet connection')).toBeTruthy();
  expect(AccessibilityInfo.announceForAccessibilityWithOptions).toHaveBeenCalledWith(
    expect.stringContaining('No internet connection'),
    { queue: true },
  );
  await userEvent.press(screen.getByText('Try Again'));
  expect(queries.map(({ tryAgain }) => tryAgain.mock.calls.length)).toEqual([0, 1]);
});

test('“Try Again” also retries the other failed parts of the page at once', async () => {
  const retry = jest.fn();
  await renderHook(() => useDataLoadRetryToast(true, retry, 9));
  await render(<QueryGate queries={[loadOf(true)]} />);
  await userEvent.press(screen.getByText('Try Again'));
  expect(retry).toHaveBeenCalledTimes(1);
});
