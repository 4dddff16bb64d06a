import { addDeviceSwitches } from './plenviaDevice';

let isForeign = false;
addDeviceSwitches({
  foreignKeyboard: (isOn: boolean) => {
    isForeign = isOn;
  },
});

/** Whether the customer types on a keyboard that isn't the phone's own. Only Android can tell, by a module of its own. */
export const KeyloggerModule = { isUsingCustomInputMethod: async () => isForeign };
