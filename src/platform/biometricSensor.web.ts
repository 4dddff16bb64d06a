import { addDeviceSwitches } from './plenviaDevice';
import { secureStore } from './secureStore';

type Sensor = 'TouchID' | 'FaceID' | 'Biometrics';

const KEY = 'biometricKey';

let sensor: Sensor | undefined;
let ownerIsThere = true;

addDeviceSwitches({
  /** Gives the page a sensor, and says whether the next prompts are passed: `biometrics('FaceID')`. */
  biometrics(type?: Sensor, passes = true) {
    sensor = type;
    ownerIsThere = passes;
  },
  /** Somebody teaches the phone another finger or face. */
  teachSensor: () => secureStore.remove(KEY),
});

export const findSensor = async () => sensor;

export const guardedSecret = {
  keep: (secret: string, _prompt: string) => secureStore.set(KEY, secret),

  async reveal(_prompt: string) {
    const secret = await secureStore.get(KEY);
    if (secret && !ownerIsThere) throw new Error('Nobody passed the prompt');
    return secret;
  },
};
