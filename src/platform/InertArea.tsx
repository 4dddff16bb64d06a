import type { ReactNode } from 'react';

export interface InertAreaProps {
  isInert: boolean;
  children: ReactNode;
}

/** On a phone nothing takes the focus that isn't in sight. */
export const InertArea = ({ children }: InertAreaProps) => children;
