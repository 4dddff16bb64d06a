import { DeviceEventEmitter } from 'react-native';
import { now } from '#/core/clock';
import { type EventKind, eventFunctions } from '#/core/packageEvents';

export { Events, EventType } from '#/core/packageEvents';

/** What the app that opened the package hears on "pellarSdkEvents", with the fields of what happened. */
export interface PellarSdkEvent {
  /** Milliseconds. */
  timestamp: number;
  event: string;
  type: EventKind;
}

/** What it hears on "pellarExit". */
export interface PellarExitEvent {
  consentApproved: boolean;
}

/** The package keeps no log of its own: whoever opened it gets every record at once. */
export function publishEvent(type: EventKind, event = '', data: object | string = {}) {
  const told = data instanceof Error ? data.message : data;
  const details = typeof told === 'string' ? { message: told } : told;
  const record: PellarSdkEvent = { timestamp: now(), event, type, ...details };
  DeviceEventEmitter.emit('pellarSdkEvents', record);
}

export const { screenEvent, clickEvent, apiEvent, webSocketEvent, errorEvent, logEvent, sdkEvent } =
  eventFunctions<object | string>(publishEvent);

export function publishExitEvent(consentApproved: boolean) {
  DeviceEventEmitter.emit('pellarExit', { consentApproved } satisfies PellarExitEvent);
}
