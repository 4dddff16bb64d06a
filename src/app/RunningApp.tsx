import { useEffect, useState } from 'react';
import { EnableNotificationModal } from '#/components/global/sheets/EnableNotificationModal';
import { SheetRehearsal } from '#/components/global/sheets/SheetRehearsal';
import { WhenOpened } from '#/components/global/sheets/WhenOpened';
import { after } from '#/core/clock';
import { useStore } from '#/core/store';
import { initialiseKelvaneSDK } from '#/features/passbook/kelvane';
import { usePush } from './push/usePush';
import { prepareLanding } from './screens';
import { setFirstRunFlags } from './startUp/firstRunFlags';
import { useBasicData } from './startUp/useBasicData';

/** What runs beside the screens from the first one on. None of it holds up the start. */
export function RunningApp() {
  useBasicData();
  const [isReminderDue, setIsReminderDue] = useState(false);
  usePush(setIsReminderDue);
  useEffect(() => {
    setFirstRunFlags();
    // Once the first screen has answered to its first touch.
    return after(500, prepareLanding);
  }, []);
  // Whoever wants to see their funds doesn't wait for the passbook.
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
