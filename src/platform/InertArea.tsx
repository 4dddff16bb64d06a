import { createContext, type ReactNode, use } from 'react';

export interface InertAreaProps {
  isInert: boolean;
  children: ReactNode;
}

const Inert = createContext(false);

/** Takes an area out of reach, for example while another one covers it. On a phone this only holds back announcements. */
export const InertArea = ({ isInert, children }: InertAreaProps) => <Inert value={isInert}>{children}</Inert>;

export const useIsInert = () => use(Inert);
