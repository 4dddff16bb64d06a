// Must come first: it connects the passbook's client with the sandbox.
import './bank';

import { act, waitFor } from '@testing-library/react-native';
import { passbookParams } from '#/features/passbook/openDiverudiraz';
import { Navigation } from '../../diverudiraz-mobile-sdk/src/navigation/Navigation';
import type { ScreenName, ScreenParams } from '../../diverudiraz-mobile-sdk/src/navigation/Screens';
import { getAllAccountSummaryData } from '../../diverudiraz-mobile-sdk/src/store/home';
import { dispatch, getState } from '../../diverudiraz-mobile-sdk/src/store/state';
import { open, signIn } from './phone';

/**
 * Opens the digital passbook for a customer of the sandbox bank. With a name, it skips the splash, and opens that
 * screen:
 *
 *   await openPassbook('FULL', Screens.ACCOUNTS, { type: 'DEPOSIT', subType: 'SAVINGS' });
 */
export async function openPassbook<Name extends ScreenName>(
  key: string,
  name?: Name,
  params?: Name extends keyof ScreenParams ? ScreenParams[Name] : undefined,
) {
  await signIn(key);
  const view = await open('diverudiraz', await passbookParams());
  if (!name) return view;
  await waitFor(() => expect(getState().user.consentApiStatus.success).toBe(true));
  // The first screen loads this for all others.
  await act(() => dispatch(getAllAccountSummaryData()));
  const screen = [name, { params }] as Parameters<typeof Navigation.resetStack>;
  await act(() => Navigation.resetStack(...screen));
  return view;
}
