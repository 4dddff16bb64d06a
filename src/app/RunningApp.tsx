import { useEffect, useState } from 'react';
import { EnableNotificationModal } from '#/components/global/EnableNotificationModal';
import { usePush } from './push/usePush';
import { setFirstRunFlags } from './startUp/firstRunFlags';
import { useBasicData } from './startUp/useBasicData';

/** What runs beside the screens from the first one on. None of it holds up the start. */
export function RunningApp() {
  useBasicData();
  const [isReminderDue, setIsReminderDue] = useState(false);
  usePush(setIsReminderDue);
  useEffect(() => void setFirstRunFlags(), []);
  return <EnableNotificationModal isVisible={isReminderDue} notificationPopupCallback={setIsReminderDue} />;
}
