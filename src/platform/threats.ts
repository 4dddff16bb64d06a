/**
 * The phone builds have no scanner for unsafe networks and harmful apps yet. So customers aren't asked for the
 * permissions that it needs.
 */
export const hasThreatScanner = false;
export const startThreatScan = async <Event>(_onEvent: (event: Event) => void): Promise<boolean> => false;

/** Whether a test tool controls the phone. */
export const isAutomated = async () => false;

/** The icon of an installed app, as an image URL. */
export const readAppIcon = async (_packageName: string): Promise<string | undefined> => undefined;
