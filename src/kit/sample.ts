import type { ReactNode } from 'react';

/** A component of the design kit in all its states. */
export interface KitSample {
  name: string;
  group: string;
  states?: { label: string; element: ReactNode }[];
  /** For a sheet: renders it. `hide` closes it again. */
  open?: (isVisible: boolean, hide: () => void) => ReactNode;
}
