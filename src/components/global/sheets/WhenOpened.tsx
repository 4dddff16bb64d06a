import { type ReactNode, useState } from 'react';

interface WhenOpenedProps {
  isOpen: boolean;
  children: () => ReactNode;
}

/** Builds a sheet when it first opens, and keeps it for its way out: a screen needn't start with all its sheets. */
export function WhenOpened({ isOpen, children }: WhenOpenedProps) {
  const [hasOpened, setHasOpened] = useState(isOpen);
  if (isOpen && !hasOpened) setHasOpened(true);
  return hasOpened && children();
}
