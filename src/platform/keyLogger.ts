import { addDeviceSwitches } from './plenviaDevice';

let isForeign = false;
addDeviceSwitches({
  foreignKeyboard: (isOn: boolean) => {
    isForeign = isOn;
  },
});

/**
 * Whether the customer uses a keyboard app that didn't come with the phone. Only Android can tell, and needs a native
 * module for it.
 */
export const KeyloggerModule = { isUsingCustomInputMethod: async () => isForeign };
