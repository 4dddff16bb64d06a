import type { InertAreaProps } from './InertArea';

/** While it is inert the keyboard passes it over: the browser would scroll whatever takes the focus into sight. */
export const InertArea = ({ isInert, children }: InertAreaProps) => (
  <div inert={isInert} style={{ display: 'contents' }}>
    {children}
  </div>
);

/** Browsers read nothing out that is. */
export const useIsInert = () => false;
