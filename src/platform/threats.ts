/**
 * Starts the phone's scanner for unsafe networks and harmful apps. None is built into the phone builds yet, so
 * nothing is ever reported.
 */
export const startThreatScan = async <Event>(_onEvent: (event: Event) => void): Promise<boolean> => false;

/** Whether a test tool drives the phone. */
export const isAutomated = async () => false;

/** An installed app's icon as the address of a picture. */
export const readAppIcon = async (_packageName: string): Promise<string | undefined> => undefined;
