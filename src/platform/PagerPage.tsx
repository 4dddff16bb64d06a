import type { ReactNode } from 'react';

export interface PagerPageProps {
  children: ReactNode;
}

/** A page that the customer can swipe away. */
export const PagerPage = ({ children }: PagerPageProps) => children;
