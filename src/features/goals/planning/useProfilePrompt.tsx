import { useRef, useState } from 'react';
import { hasAccount } from '#/core/account';
import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { useRiskProfiles } from '#/core/masterData/tables';
import { useOnNavigationFocus } from '#/core/navigation';
import { useStore } from '#/core/store';

/**
 * The profile that the customer invests by. Who has none is asked for one when they come, and at each further visit
 * where that is wanted. Until the bank's profiles are there nobody knows whether an account has one: `load` says how
 * that stands.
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
  return { profile, load, isPrompting: isPrompting && !profile, endPrompt: () => setIsPrompting(false) };
}
