export const EventType = {
  SCREEN: 'screen',
  CTA: 'cta',
  API: 'api',
  SDK: 'sdk',
  ERROR: 'error',
  LOG: 'log',
  WEBSOCKET: 'websocket',
} as const;

export type EventKind = (typeof EventType)[keyof typeof EventType];

export const Events = { sdkInitialize: 'sdkInitialize' } as const;

/** Creates a function for each type of event. `publish` is the package's own function for logging one. */
export function eventFunctions<Data>(publish: (type: EventKind, event?: string, data?: Data) => void) {
  const eventOf = (type: EventKind) => (event?: string, data?: Data) => publish(type, event, data);
  return {
    screenEvent: eventOf(EventType.SCREEN),
    clickEvent: eventOf(EventType.CTA),
    apiEvent: eventOf(EventType.API),
    webSocketEvent: eventOf(EventType.WEBSOCKET),
    errorEvent: eventOf(EventType.ERROR),
    logEvent: eventOf(EventType.LOG),
    sdkEvent: eventOf(EventType.SDK),
  };
}
