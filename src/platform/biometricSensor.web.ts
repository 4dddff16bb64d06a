import { addDeviceSwitches } from './plenviaDevice';
import { secureStore } from './secureStore';

type Sensor = 'TouchID' | 'FaceID' | 'Biometrics';

const KEY = 'biometricKey';

let sensor: Sensor | undefined;
let ownerIsThere = true;

addDeviceSwitches({
  /** Gives the page a sensor, and sets whether the next scans succeed: `biometrics('FaceID')`. */
  biometrics(type?: Sensor, passes = true) {
    sensor = type;
    ownerIsThere = passes;
  },
  /** Another finger or face is added to the phone. */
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
