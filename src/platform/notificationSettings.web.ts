import { addDeviceSwitches } from './plenviaDevice';

let visits = 0;
addDeviceSwitches({ notificationSettingsVisits: () => visits });

/** A page has no settings. It counts the attempts, so that tests can see them. */
export const openNotificationSettings = () => {
  visits += 1;
};
