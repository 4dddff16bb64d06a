import { advanceClock } from '../clock';
import { useStore } from '../store';
import { classifyError } from './failure';
import { withTokenRefresh } from './withTokenRefresh';

test('a call that waits for a new token is never retried in the next customer’s name', async () => {
  useStore.setState({ user: { id: 1 }, refreshCount: 1 });
  const call = jest.fn(async () => {
    throw { status: 401 };
  });
  const failure = withTokenRefresh(call).catch(classifyError);
  await new Promise(setImmediate);
  useStore.setState({ user: { id: 2 }, refreshCount: 0 });
  expect(await failure).toBe('signedOut');
  expect(call).toHaveBeenCalledTimes(1);
});

test('a call waits for a new token that takes several seconds', async () => {
  useStore.setState({ refreshCount: 1 });
  const call = async () => {
    if (useStore.getState().refreshCount) throw { status: 401 };
    return 'done';
  };
  const reply = withTokenRefresh(call).catch(classifyError);
  await new Promise(setImmediate);
  advanceClock(9000);
  await new Promise(setImmediate);
  useStore.setState({ refreshCount: 0 });
  expect(await reply).toBe('done');
});
