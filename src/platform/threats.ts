/** The phone builds have no scanner for unsafe networks and harmful apps yet: nobody is asked for what it needs. */
export const hasThreatScanner = false;
export const startThreatScan = async <Event>(_onEvent: (event: Event) => void): Promise<boolean> => false;

/** Whether a test tool drives the phone. */
export const isAutomated = async () => false;

/** An installed app's icon as the address of a picture. */
export const readAppIcon = async (_packageName: string): Promise<string | undefined> => undefined;
