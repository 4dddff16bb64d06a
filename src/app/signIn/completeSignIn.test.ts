import { waitFor } from '@testing-library/react-native';
import { cacheService, localAuthKeys } from '#/core/cache';
import { advanceClock } from '#/core/clock';
import { noteProof } from '#/core/session/state';
import { useStore } from '#/core/store';
import '#/testing/phone';
import { playEvent } from '../../../sandbox/phones';
import { signInWithMpin } from './api';
import { completeSignIn, type SignInQuestion } from './completeSignIn';

jest.mock('#/platform/biometrics', () => ({
  rnBiometrics: { isSensorAvailable: async () => ({ available: true }) },
}));

test('whoever takes over a phone doesn’t find the fingers and faces of the customer before them', async () => {
  await cacheService.set(localAuthKeys.deviceUniqueId, playEvent('FULL', 'taken').uniqueId);
  useStore.setState({ isBiometricsEnabled: true, biometricToken: 'of the customer before' });
  const asked: SignInQuestion[] = [];
  noteProof();
  completeSignIn(await signInWithMpin('1357'), 'mpin', async question => {
    asked.push(question);
    return question === 'boundToAnother';
  });
  await waitFor(() => {
    advanceClock(1500);
    expect(asked).toEqual(['boundToAnother', 'biometrics']);
  });
  expect(useStore.getState().biometricToken).toBeNull();
});
