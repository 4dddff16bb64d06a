import { addDeviceSwitches } from './plenviaDevice';

const handlers: (() => boolean)[] = [];

const pressBack = () => [...handlers].reverse().some(handler => handler());

// The browser's Back button stands for the phone's. An extra history entry keeps it from leaving the page.
const pushHistoryEntry = () => history.pushState(null, '');
if (globalThis.history) {
  pushHistoryEntry();
  globalThis.addEventListener('popstate', () => {
    pushHistoryEntry();
    pressBack();
  });
}

let exits = 0;
addDeviceSwitches({ back: pressBack, exits: () => exits });

export function onHardwareBack(handler: () => boolean) {
  handlers.push(handler);
  return () => void handlers.splice(handlers.indexOf(handler), 1);
}

/** A page can't close itself. It counts the attempts, so that tests can see them. */
export const exitApp = () => {
  exits += 1;
};
