import { useRef, useState } from 'react';
import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { useOnNavigationFocus } from '#/core/navigation';
import { useStore } from '#/core/store';

/**
 * The profile that the customer invests by. Who has none is asked for one when they come, and at each further visit
 * where that is wanted.
 */
export function useProfilePrompt({ isRepeated }: { isRepeated: boolean }) {
  const saved = useStore(state => state.savedRiskProfile);
  const profile = saved?.id ? saved : undefined;
  const [isPrompting, setIsPrompting] = useState(false);
  const hasAsked = useRef(false);
  useOnNavigationFocus(() => {
    if (profile || (hasAsked.current && !isRepeated)) return;
    return after(GLOBAL_TIMEOUT, () => {
      hasAsked.current = true;
      setIsPrompting(true);
    });
  }, profile?.id);
  return { profile, isPrompting: isPrompting && !profile, endPrompt: () => setIsPrompting(false) };
}
