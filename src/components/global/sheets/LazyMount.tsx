import { type ReactNode, useState } from 'react';

interface WhenOpenedProps {
  isOpen: boolean;
  children: () => ReactNode;
}

/**
 * Lazy mounting: builds a sheet when it first opens, and keeps it from then on, for its closing animation. So a screen
 * doesn't start with all its sheets.
 */
export function LazyMount({ isOpen, children }: WhenOpenedProps) {
  const [hasOpened, setHasOpened] = useState(isOpen);
  if (isOpen && !hasOpened) setHasOpened(true);
  return hasOpened && children();
}
