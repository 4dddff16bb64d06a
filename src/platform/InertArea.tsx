import { createContext, type ReactNode, use } from 'react';

export interface InertAreaProps {
  isInert: boolean;
  children: ReactNode;
}

const InertContext = createContext(false);

/** Makes an area inert, for example while another one covers it. On a phone, this only suppresses announcements. */
export const InertArea = ({ isInert, children }: InertAreaProps) => (
  <InertContext value={isInert}>{children}</InertContext>
);

export const useIsInert = () => use(InertContext);
