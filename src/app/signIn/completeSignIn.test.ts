import { waitFor } from '@testing-library/react-native';
import { cacheService, localAuthKeys } from '#/core/cache';
import { advanceClock } from '#/core/clock';
import { errors } from '#/core/errors';
import { noteProof, sessionState } from '#/core/session/state';
import { useStore } from '#/core/store';
import { callsTo, fault, hold } from '#/testing/phone';
import { playEvent } from '../../../sandbox/phones';
import { signInWithMpin } from './api';
import { completeSignIn, type SignInQuestion } from './completeSignIn';

jest.mock('#/platform/biometrics', () => ({
  rnBiometrics: { isSensorAvailable: async () => ({ available: true }) },
}));

test('a session that ends on the way in ends the sign-in, and nothing else is told', async () => {
  await cacheService.set(localAuthKeys.deviceUniqueId, 'phone-FULL');
  useStore.setState({ globalOptionData: null });
  noteProof();
  const reply = await signInWithMpin('1357');
  fault('fetchGlobalOptions', 401);
  fault('recreateToken', 401);
  const answerLater = async () => {
    await waitFor(() => expect(useStore.getState().user).toBeNull());
    return false;
  };
  await expect(completeSignIn(reply, 'mpin', answerLater)).rejects.toThrow(errors.UnAuthorizedError);
});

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

test.each(['fetchGlobalOptions', 'checkEkycStatus', 'fetchMultipleAggregatedCurrentHoldings'])(
  'a service that doesn’t answer to %s keeps nobody at the MPIN',
  async service => {
    await cacheService.set(localAuthKeys.deviceUniqueId, 'phone-KYC-WAITS');
    const answer = hold(service);
    noteProof();
    completeSignIn(await signInWithMpin('1357'), 'mpin', async () => false);
    await waitFor(() => expect(callsTo(service)).toHaveLength(1));
    await waitFor(() => {
      advanceClock(5000);
      expect(sessionState()).toBe('signedIn');
    });
    answer();
  },
);
