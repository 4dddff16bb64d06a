import { addDeviceSwitches } from './plenviaDevice';

/** The page imitates a scanner. */
export const hasThreatScanner = true;

let report: ((event: never) => void) | undefined;
addDeviceSwitches({ threat: (event: never) => report?.(event) });

export async function startThreatScan(onEvent: (event: never) => void) {
  report = onEvent;
  return true;
}

export const isAutomated = async () => false;

export const readAppIcon = async (_packageName: string): Promise<string | undefined> => undefined;
