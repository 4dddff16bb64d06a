/*
 * Answers for Expo's native modules with plain JavaScript objects. The phone's settings and
 * storage are passed in once, and the returned table of modules reads and changes them: files and
 * secure values live in the maps of `phone.storage`, while whatever the app would open elsewhere
 * is added to `phone.opened`. The emitter is the base of the shared objects here, and
 * `createGlobals` also hands it to the app as the class of native modules. Functions that Expo
 * declares as asynchronous return promises here too, though most of their work is done at once.
 */
import { randomFillSync, randomUUID } from 'node:crypto';
import type { SimulatedPhone } from './SimulatedPhone';

type Listener = (...body: unknown[]) => void;

/** What Expo's native modules, and the objects that they share with JavaScript, are made of. */
export class EventEmitter {
  private readonly listeners = new Map<string, Set<Listener>>();

  /**
   * Stores the set even when the event is new. Otherwise `addListener` would add to a set that
   * nobody keeps. Asking for the count of an unknown event therefore leaves an empty set behind.
   */
  private of(event: string) {
    const found = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, found);
    return found;
  }

  addListener(event: string, listener: Listener) {
    this.of(event).add(listener);
    // Removal goes by function, not by call. A listener that was added twice is in the set once,
    // so the first `remove` ends both.
    return { remove: () => this.removeListener(event, listener) };
  }

  removeListener(event: string, listener: Listener) {
    this.of(event).delete(listener);
  }

  removeAllListeners(event: string) {
    this.listeners.delete(event);
  }

  emit(event: string, ...body: unknown[]) {
    // Goes through a copy, so listeners may add or remove others meanwhile: one added during the
    // round waits for the next event, and one removed during it is still called.
    for (const listener of [...this.of(event)]) listener(...body);
  }

  listenerCount(event: string) {
    return this.of(event).size;
  }
}

export class SharedObject extends EventEmitter {
  release() {}
}

const GRANTED = { status: 'granted', granted: true, canAskAgain: true, expires: 'never' };

/** What the phone tells the app when the customer taps one of the bank's notifications. */
export function tapOn(data: object, isIPhone: boolean) {
  // For `{ id: 5 }` an iPhone gets `data: null` and `payload: { id: 5, aps: {} }`, while Android
  // gets `data: { id: 5 }` and a trigger with nothing but its type. Spreading `false` adds no
  // fields.
  const request = {
    identifier: randomUUID(),
    // An iPhone has the bank's own fields elsewhere.
    content: { title: 'Plenvia', body: '', data: isIPhone ? null : data },
    trigger: { type: 'push', ...(isIPhone && { payload: { ...data, aps: {} } }) },
  };
  return {
    actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
    notification: { date: 0, request },
  };
}

export type ExpoValues = Record<string, Record<string, unknown>>;

/** The functions and constants of Expo's modules. Functions that aren't listed here answer nothing. */
export function createExpoValues(phone: SimulatedPhone): ExpoValues {
  const { isIPhone, settings, storage } = phone;
  const { files, keychain } = storage;

  // Holds only the address. The content is in the phone's map, so two objects with the same `uri`
  // see the same file, and it outlives both of them.
  class File extends SharedObject {
    constructor(readonly uri: string) {
      super();
    }
    validatePath() {}
    get exists() {
      return files.has(this.uri);
    }
    get size() {
      return files.get(this.uri)?.byteLength ?? 0;
    }
    create() {
      // Also empties a file that exists already: its size is 0 afterwards.
      files.set(this.uri, new ArrayBuffer());
    }
    delete() {
      // `Map.delete` returns false if there was no entry, so this one call both deletes and
      // checks.
      if (!files.delete(this.uri)) throw new Error(`${this.uri} doesn’t exist`);
    }
    async write(content: ArrayBuffer) {
      // Keeps the buffer itself, not a copy. The map is changed before the promise is returned, so
      // `exists` is true even without waiting.
      files.set(this.uri, content);
    }
    async preview() {
      phone.opened.push(this.uri);
    }
  }
  class Directory extends SharedObject {
    exists = true;
    constructor(readonly uri: string) {
      super();
    }
    validatePath() {}
  }

  return {
    ExpoApplication: {
      applicationName: 'Plenvia',
      applicationId: 'com.veltrabank.plenvia',
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
      androidId: `phone-${settings.owner}`,
      getIosIdForVendorAsync: async () => `phone-${settings.owner}`,
    },
    ExpoDevice: {
      isDevice: true,
      brand: isIPhone ? 'Apple' : 'google',
      manufacturer: isIPhone ? 'Apple' : 'Google',
      modelName: isIPhone ? 'iPhone 17' : 'Pixel 8',
      osName: isIPhone ? 'iOS' : 'Android',
      osVersion: isIPhone ? '18.5' : '15',
      deviceName: 'Phone',
    },
    ExponentConstants: {
      manifest: JSON.stringify({ name: 'Plenvia', slug: 'plenvia', version: '1.0.0', scheme: 'plenvia' }),
      executionEnvironment: 'bare',
      statusBarHeight: 24,
    },
    ExpoCrypto: { getRandomValues: randomFillSync, randomUUID },
    ExpoSecureStore: {
      // A map gives undefined for an unknown key, and `??` turns that into null.
      getValueWithKeyAsync: async (key: string) => keychain.get(key) ?? null,
      // The value comes before the key here, unlike in `Map.set`. `void` keeps the map itself from
      // becoming the result.
      setValueWithKeyAsync: async (value: string, key: string) => void keychain.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void keychain.delete(key),
    },
    ExpoNetwork: {
      // Reads the state at each call, so the app sees a connection that changed after the modules
      // were created.
      getNetworkStateAsync: async () => phone.network.state,
    },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoAsset: { downloadAsync: async (url: string) => `file:///cache/${url}` },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: async () => GRANTED,
      requestPermissionsAsync: async () => GRANTED,
    },
    ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'push-token' },
    ExpoNotificationsEmitter: {
      // Builds a new response at each call, so the same notification has another identifier each
      // time.
      getLastNotificationResponse: () =>
        settings.tappedNotification ? tapOn(settings.tappedNotification, isIPhone) : null,
    },
    ExpoStoreReview: { isAvailableAsync: async () => true },
    ExpoInAppUpdates: { checkForUpdate: async () => ({ updateAvailable: false }) },
    FileSystem: {
      documentDirectory: 'file:///documents/',
      cacheDirectory: 'file:///cache/',
      bundleDirectory: 'file:///bundle/',
      FileSystemFile: File,
      FileSystemDirectory: Directory,
    },
    ExpoDocumentPicker: { getDocumentAsync: async () => ({ canceled: true, assets: null }) },
    ExpoSharing: {
      isAvailableAsync: async () => true,
      shareAsync: async (uri: string) => void phone.opened.push(uri),
    },
  };
}
