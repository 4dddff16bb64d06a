import { useRef, useState } from 'react';
import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { useRiskProfiles } from '#/core/masterData/tables';
import { useOnNavigationFocus } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { hasAccount } from '#/core/user/account';

/**
 * The customer's risk profile, and a prompt for those who have none. With `isRepeated`, the prompt comes on every
 * visit, otherwise only on the first. Whether a customer has a profile is only known once the bank's profiles have
 * loaded: `load` is the state of that.
 */
export function useProfilePrompt({ isRepeated }: { isRepeated: boolean }) {
  const saved = useStore(state => state.savedRiskProfile);
  const profile = saved?.id ? saved : undefined;
  const isKnown = useStore(({ savedRiskProfile, user }) => savedRiskProfile !== null || !hasAccount(user));
  const { data: _, ...load } = useRiskProfiles();
  const [isPrompting, setIsPrompting] = useState(false);
  const hasAsked = useRef(false);
  useOnNavigationFocus(
    () => {
      if (!isKnown || profile || (hasAsked.current && !isRepeated)) return;
      return after(GLOBAL_TIMEOUT, () => {
        hasAsked.current = true;
        setIsPrompting(true);
      });
    },
    profile?.id,
    isKnown,
  );
  return {
    profile,
    isKnown,
    load,
    isPrompting: isPrompting && !profile,
    endPrompt: () => setIsPrompting(false),
  };
}
