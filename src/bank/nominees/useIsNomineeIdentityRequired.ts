import { useState } from 'react';
import { useStore } from '#/core/store';

/**
 * Whether the bank asks for the nominees' identity, and confirms them with a code. The remote configuration may switch
 * that off. A screen keeps the value that it opened with.
 */
export function useIsNomineeIdentityRequired() {
  const [isRequired] = useState(
    () => useStore.getState().appFirestoreConfigs?.appConfigs?.isNomineeChanges_V1 !== false,
  );
  return isRequired;
}
