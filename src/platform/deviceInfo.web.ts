import Constants from 'expo-constants';

const KEY = 'phone';

/**
 * The browser holds one phone. `?phone=FULL` puts a seeded customer's phone in its hand, `?phone=NEW` one that
 * nobody has used; without either it keeps the one it has.
 */
export async function getUniqueId(): Promise<string> {
  const asked = new URLSearchParams(location.search).get('phone');
  if (asked) {
    const id = asked === 'NEW' ? newId() : `phone-${asked.toUpperCase()}`;
    if (localStorage.getItem(KEY) !== id) localStorage.clear();
    localStorage.setItem(KEY, id);
    history.replaceState(null, '', location.pathname);
  }
  const id = localStorage.getItem(KEY) ?? newId();
  localStorage.setItem(KEY, id);
  return id;
}

const newId = () => `browser-${crypto.randomUUID()}`;

export const deviceInfo = {
  name: 'Browser phone',
  brand: 'Browser',
  model: 'Phone',
  osName: 'Android',
  osVersion: '15',
  isEmulator: false,
  version: Constants.expoConfig?.version ?? '1.0.0',
  buildNumber: '1',
};
