import { DeviceEventEmitter } from 'react-native';
import { now } from '#/core/clock';
import { type EventKind, eventFunctions } from '#/core/packages/packageEvents';

export { Events, EventType } from '#/core/packages/packageEvents';

/**
 * The payload of "pellarSdkEvents", which the app that opened the package receives. Each event adds fields of its own.
 */
export interface PellarSdkEvent {
  /** In milliseconds. */
  timestamp: number;
  event: string;
  type: EventKind;
}

/** The payload of "pellarExit". */
export interface PellarExitEvent {
  consentApproved: boolean;
}

/** The package has no log of its own: every event goes straight to the app that opened it. */
export function publishEvent(type: EventKind, event = '', data: object | string = {}) {
  const content = data instanceof Error ? data.message : data;
  const details = typeof content === 'string' ? { message: content } : content;
  const record: PellarSdkEvent = { timestamp: now(), event, type, ...details };
  DeviceEventEmitter.emit('pellarSdkEvents', record);
}

export const { screenEvent, clickEvent, apiEvent, webSocketEvent, errorEvent, logEvent, sdkEvent } =
  eventFunctions<object | string>(publishEvent);

/**
 * The payload of "pellarReport": the report of new accounts to the bank has ended, maybe only after the package has
 * closed.
 */
export interface PellarReportEvent {
  /** Tells the customer that the report has failed. */
  error?: string;
}

export function publishExitEvent(consentApproved: boolean) {
  DeviceEventEmitter.emit('pellarExit', { consentApproved } satisfies PellarExitEvent);
}

export function publishReportEvent(error?: string) {
  DeviceEventEmitter.emit('pellarReport', { error } satisfies PellarReportEvent);
}
