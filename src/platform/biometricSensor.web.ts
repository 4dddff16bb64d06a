import { addDeviceSwitches } from './plenviaDevice';

type Sensor = 'TouchID' | 'FaceID' | 'Biometrics';

let sensor: Sensor | undefined;
let ownerIsThere = true;

addDeviceSwitches({
  /** Gives the page a sensor, and says whether the next prompts are passed: `biometrics('FaceID')`. */
  biometrics(type?: Sensor, passes = true) {
    sensor = type;
    ownerIsThere = passes;
  },
});

export const findSensor = async () => sensor;

export const confirmOwner = async () => ownerIsThere;
