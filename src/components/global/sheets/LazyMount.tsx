import { type ReactNode, useState } from 'react';

interface LazyMountProps {
  isOpen: boolean;
  children: () => ReactNode;
}

/**
 * Lazy mounting: mounts a sheet when it first opens, and keeps it mounted for its closing animation. Otherwise a screen
 * would start with all its sheets.
 */
export function LazyMount({ isOpen, children }: LazyMountProps) {
  const [hasOpened, setHasOpened] = useState(isOpen);
  if (isOpen && !hasOpened) setHasOpened(true);
  return hasOpened && children();
}
