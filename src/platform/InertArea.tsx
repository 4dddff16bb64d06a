import { createContext, type ReactNode, use } from 'react';

export interface InertAreaProps {
  isInert: boolean;
  children: ReactNode;
}

const InertContext = createContext(false);

/** Takes an area out of reach, for example while another one covers it. On a phone this only holds back announcements. */
export const InertArea = ({ isInert, children }: InertAreaProps) => (
  <InertContext value={isInert}>{children}</InertContext>
);

export const useIsInert = () => use(InertContext);
