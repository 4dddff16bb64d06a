import { useState } from 'react';
import { useStore } from '#/core/store';

/**
 * Whether the bank asks who nominees are, and has the customer confirm them with a code. It can switch that off from
 * afar; a screen that is open keeps to what it began with.
 */
export function useIdentifiesNominees() {
  const [isOn] = useState(
    () => useStore.getState().appFirestoreConfigs?.appConfigs?.isNomineeChanges_V1 !== false,
  );
  return isOn;
}
