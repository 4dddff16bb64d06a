import { useState } from 'react';

/**
 * Whether a condition is met, or has been before. A form that waits for optional data needs it to stay open: failed
 * reads are repeated while the customer fills it in, and a loader in its place would close the keyboard and open
 * sheets. For another `subject`, the condition has to be met anew.
 */
export function useHasBeen(isMet: boolean, subject: string | number | true = true) {
  const [metFor, setMetFor] = useState<typeof subject>();
  if (isMet && metFor !== subject) setMetFor(subject);
  return isMet || metFor === subject;
}
