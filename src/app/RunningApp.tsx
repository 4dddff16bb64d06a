import { useEffect, useState } from 'react';
import { EnableNotificationModal } from '#/components/global/sheets/EnableNotificationModal';
import { SheetRehearsal } from '#/components/global/sheets/SheetRehearsal';
import { WhenOpened } from '#/components/global/sheets/WhenOpened';
import { after } from '#/core/clock';
import { useStore } from '#/core/store';
import { initialiseKelvaneSDK } from '#/features/passbook/kelvane';
import { crashReporter } from '#/platform/crashReporter';
import { usePush } from './push/usePush';
import { prepareLanding } from './screens';
import { setFirstRunFlags } from './startUp/firstRunFlags';
import { useBasicData } from './startUp/useBasicData';

/** What runs in the background once the first screen shows. It never delays the start. */
export function RunningApp() {
  useBasicData();
  const [isReminderDue, setIsReminderDue] = useState(false);
  usePush(setIsReminderDue);
  useEffect(() => {
    crashReporter.start();
    setFirstRunFlags();
    // Loads the tabs after a pause, so that the first touch gets its answer first.
    return after(500, prepareLanding);
  }, []);
  // The passbook starts last: customers mostly open the app for their funds.
  useEffect(() => after(3000, () => initialiseKelvaneSDK(useStore.getState().isKelvaneEnabled)), []);
  return (
    <>
      <SheetRehearsal />
      <WhenOpened isOpen={isReminderDue}>
        {() => (
          <EnableNotificationModal isVisible={isReminderDue} notificationPopupCallback={setIsReminderDue} />
        )}
      </WhenOpened>
    </>
  );
}
