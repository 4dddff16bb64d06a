import type { InertAreaProps } from './InertArea';

/**
 * While the area is inert, the Tab key skips it. Otherwise the browser would scroll to whatever gets the focus in it.
 */
export const InertArea = ({ isInert, children }: InertAreaProps) => (
  <div inert={isInert} style={{ display: 'contents' }}>
    {children}
  </div>
);

/** Browsers don't read out inert content anyway. */
export const useIsInert = () => false;
