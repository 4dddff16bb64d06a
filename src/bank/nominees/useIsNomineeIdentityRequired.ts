import { useState } from 'react';
import { useStore } from '#/core/store';

/**
 * Whether the bank asks for the nominees' identity, and confirms them with a code. The remote configuration has to
 * switch that on. A screen keeps the value that it opened with.
 */
export function useIsNomineeIdentityRequired() {
  const [isRequired] = useState(() =>
    Boolean(useStore.getState().appFirestoreConfigs?.appConfigs?.isNomineeChanges_V1),
  );
  return isRequired;
}
