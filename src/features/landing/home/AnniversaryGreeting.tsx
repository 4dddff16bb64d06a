import { useEffect, useState } from 'react';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import { cacheService, localAuthKeys } from '#/core/cache';
import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { useStore } from '#/core/store';
import { AppAnniversaryModal } from '#/features/anniversary/AppAnniversaryModal';
import { checkIsAnniversaryGreetView } from '#/features/anniversary/greetingDays';

/** Celebrates the app's birthday once, unless a deep link is waiting to open. */
export function AnniversaryGreeting() {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    if (useStore.getState().deepLinkStatus) return;
    return after(GLOBAL_TIMEOUT, async () => {
      if (!(await checkIsAnniversaryGreetView())) return;
      setIsOpen(true);
      await cacheService.set(localAuthKeys.isAppAnniversaryGreeted, true);
    });
  }, []);
  return (
    <LazyMount isOpen={isOpen}>
      {() => <AppAnniversaryModal isVisible={isOpen} onPressAppAnniversaryModal={() => setIsOpen(false)} />}
    </LazyMount>
  );
}
