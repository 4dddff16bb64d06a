import { DeviceEventEmitter } from 'react-native';
import { now } from '#/core/clock';

export const EventType = {
  SCREEN: 'screen',
  CTA: 'cta',
  API: 'api',
  SDK: 'sdk',
  ERROR: 'error',
  LOG: 'log',
  WEBSOCKET: 'websocket',
} as const;

type Kind = (typeof EventType)[keyof typeof EventType];

export const Events = { sdkInitialize: 'sdkInitialize' } as const;

/** What the app that opened the package hears on "pellarSdkEvents", with the fields of what happened. */
export interface PellarSdkEvent {
  /** Milliseconds. */
  timestamp: number;
  event: string;
  type: Kind;
}

/** What it hears on "pellarExit". */
export interface PellarExitEvent {
  consentApproved: boolean;
}

/** The package keeps no log of its own: whoever opened it gets every record at once. */
export function publishEvent(type: Kind, event = '', data: object | string = {}) {
  const told = data instanceof Error ? data.message : data;
  const details = typeof told === 'string' ? { message: told } : told;
  const record: PellarSdkEvent = { timestamp: now(), event, type, ...details };
  DeviceEventEmitter.emit('pellarSdkEvents', record);
}

const eventOf = (type: Kind) => (event?: string, data?: object | string) => publishEvent(type, event, data);

export const screenEvent = eventOf(EventType.SCREEN);
export const clickEvent = eventOf(EventType.CTA);
export const apiEvent = eventOf(EventType.API);
export const webSocketEvent = eventOf(EventType.WEBSOCKET);
export const errorEvent = eventOf(EventType.ERROR);
export const logEvent = eventOf(EventType.LOG);
export const sdkEvent = eventOf(EventType.SDK);

export function publishExitEvent(consentApproved: boolean) {
  DeviceEventEmitter.emit('pellarExit', { consentApproved } satisfies PellarExitEvent);
}
