import { useEffect, useState } from 'react';
import { EnableNotificationModal } from '#/components/global/sheets/EnableNotificationModal';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import { SheetPreloader } from '#/components/global/sheets/SheetPreloader';
import { after } from '#/core/clock';
import { useStore } from '#/core/store';
import { initialiseKelvaneSDK } from '#/features/passbook/kelvane';
import { crashReporter } from '#/platform/crashReporter';
import { setFirstRunFlags } from './launch/firstRunFlags';
import { useBasicData } from './launch/useBasicData';
import { usePush } from './push/usePush';
import { preloadLanding } from './screens';

/** What runs in the background once the first screen shows. It never delays the start. */
export function BackgroundTasks() {
  useBasicData();
  const [isReminderDue, setIsReminderDue] = useState(false);
  usePush(setIsReminderDue);
  useEffect(() => {
    crashReporter.start();
    setFirstRunFlags();
    // Preloads the tabs after a delay, so that the app responds to the first touch without lag.
    return after(500, preloadLanding);
  }, []);
  // The passbook starts last: customers mostly open the app for their funds.
  useEffect(() => after(3000, () => initialiseKelvaneSDK(useStore.getState().isKelvaneEnabled)), []);
  return (
    <>
      <SheetPreloader />
      <LazyMount isOpen={isReminderDue}>
        {() => (
          <EnableNotificationModal isVisible={isReminderDue} notificationPopupCallback={setIsReminderDue} />
        )}
      </LazyMount>
    </>
  );
}
