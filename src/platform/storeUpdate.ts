import { Alert } from 'react-native';
import { onAppState } from './appState';
import { isAndroid } from './build';
import { storePage } from './storePage';
import { openUrl } from './urls';

/** "offered": the customer has been to the store, or doesn't want to go. */
export type UpdateOutcome = 'notNeeded' | 'offered' | 'failed';

/**
 * Offers the newer version, if the store has one for this phone yet. Who must have it is waited for until they are back from
 * the store.
 */
export async function offerUpdate(isForced: boolean): Promise<UpdateOutcome> {
  // Most starts have nothing to ask the store.
  const { checkForUpdate, startUpdate } = await import('expo-in-app-updates');
  const { updateAvailable } = await checkForUpdate();
  if (!updateAvailable) return 'notNeeded';
  // Android's store asks, loads and installs by itself. One that was broken off it can't take up: there its page helps who must.
  const isStarted = isAndroid && (await startUpdate(isForced).catch(() => false));
  if (!isStarted) {
    const isWanted = isAndroid && !isForced ? false : await ask(isForced);
    if (!isWanted) return 'offered';
    if (!(await openUrl(storePage))) return 'failed';
  }
  if (isForced) await customerIsBack();
  return 'offered';
}

const ask = (isForced: boolean) =>
  new Promise<boolean>(resolve => {
    const later = { text: 'Later', onPress: () => resolve(false) };
    const update = { text: 'Update', onPress: () => resolve(true) };
    Alert.alert('Update Available', undefined, isForced ? [update] : [later, update], {
      cancelable: !isForced,
      onDismiss: later.onPress,
    });
  });

const customerIsBack = () =>
  new Promise<void>(resolve => {
    const stop = onAppState(state => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
