import type { ReactNode } from 'react';

/** One member of the design kit, in all its states. */
export interface KitSample {
  name: string;
  group: string;
  states?: { label: string; element: ReactNode }[];
  /** What is opened: a sheet, with what hides it. */
  open?: (isVisible: boolean, hide: () => void) => ReactNode;
}
