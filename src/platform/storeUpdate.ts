import { Alert, Linking } from 'react-native';

export type UpdateOutcome = 'notNeeded' | 'started' | 'cancelled' | 'failed';

interface Offer {
  /** The customer can't go on without it. */
  isForced: boolean;
  /** The app's own page in the store. */
  storePage: string;
}

/** Offers the newer version, if the store has one for this phone yet, and takes the customer to it. */
export async function offerUpdate(offer: Offer): Promise<UpdateOutcome> {
  // Most starts have nothing to ask the store.
  const { checkForUpdate } = await import('expo-in-app-updates');
  const { updateAvailable } = await checkForUpdate();
  return updateAvailable ? askToUpdate(offer) : 'notNeeded';
}

const askToUpdate = ({ isForced, storePage }: Offer) =>
  new Promise<UpdateOutcome>(resolve => {
    const open = () =>
      Linking.openURL(storePage).then(
        () => resolve('started'),
        () => resolve('failed'),
      );
    const cancel = () => resolve('cancelled');
    const update = { text: 'Update', onPress: open };
    Alert.alert(
      'Update Available',
      undefined,
      isForced ? [update] : [{ text: 'Later', onPress: cancel }, update],
      {
        cancelable: !isForced,
        onDismiss: cancel,
      },
    );
  });
