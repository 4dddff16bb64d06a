import Constants from 'expo-constants';

const KEY = 'phone';

const version = Constants.expoConfig?.version ?? '1.0.0';

const newId = () => `browser-${crypto.randomUUID()}`;

/** A phone in use has answered the questions of its first run, and its owner has read the bank's tips and news. */
function pastFirstRun() {
  const remember = (key: string, value: unknown) =>
    localStorage.setItem(`plenvia\\${key}`, JSON.stringify(value));
  remember('lookoutSDKAppPermissions', { locationPermission: false, isAllowedScan: true });
  remember('appVersion', version);
  remember('CROSS_BTN_ACCESSED', true);
}

/**
 * The browser holds one phone. `?phone=FULL` puts a seeded customer's phone in its hand, with `&fresh` just after
 * the app was installed; `?phone=NEW` one that nobody has used. Without either it keeps the one it has.
 */
function takePhone(): string {
  const query = new URLSearchParams(location.search);
  const asked = query.get('phone');
  const held = localStorage.getItem(KEY);
  if (!asked && held) return held;
  const isUnused = !asked || asked === 'NEW';
  const id = isUnused ? newId() : `phone-${asked.toUpperCase()}`;
  if (id !== held || query.has('fresh')) {
    localStorage.clear();
    localStorage.setItem(KEY, id);
    if (!isUnused && !query.has('fresh')) pastFirstRun();
  }
  if (asked) history.replaceState(null, '', location.pathname);
  return id;
}

// At once: whatever else the app remembers belongs to this phone.
const uniqueId = takePhone();

/** The phone's own lasting identifier. */
export const getUniqueId = async () => uniqueId;

export const deviceInfo = {
  name: 'Browser phone',
  brand: 'Browser',
  model: 'Phone',
  osName: 'Android',
  osVersion: '15',
  isEmulator: false,
  appName: Constants.expoConfig?.name ?? '',
  packageName: Constants.expoConfig?.android?.package ?? '',
  version,
  buildNumber: '1',
};
