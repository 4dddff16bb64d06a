import { addDeviceSwitches } from './plenviaDevice';

let visits = 0;
addDeviceSwitches({ notificationSettingsVisits: () => visits });

/** A page has no settings; it counts the wish, so that it can be seen. */
export const openNotificationSettings = () => {
  visits += 1;
};
