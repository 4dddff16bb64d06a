import { Alert, Linking } from 'react-native';

export type UpdateOutcome = 'notNeeded' | 'started' | 'cancelled' | 'failed';

interface Offer {
  /** The customer can't go on without it. */
  isForced: boolean;
  /** The app's own page in the store. */
  storePage: string;
}

/** Offers the newer version, and takes the customer to it. */
export const offerUpdate = ({ isForced, storePage }: Offer) =>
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
