import { addDeviceSwitches } from './plenviaDevice';

let visits = 0;
addDeviceSwitches({ wifiSettingsVisits: () => visits });

/** A page has no settings. It counts the attempts, so that tests can see them. */
export const openWifiSettings = () => {
  visits += 1;
};
