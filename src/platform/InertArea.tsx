import { createContext, type ReactNode, use } from 'react';

export interface InertAreaProps {
  isInert: boolean;
  children: ReactNode;
}

const Inert = createContext(false);

/** On a phone nothing takes the focus that isn't in sight; what it has to say waits too. */
export const InertArea = ({ isInert, children }: InertAreaProps) => <Inert value={isInert}>{children}</Inert>;

export const useIsInert = () => use(Inert);
