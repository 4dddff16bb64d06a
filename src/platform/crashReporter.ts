import { addDeviceSwitches } from './plenviaDevice';

interface Report {
  message: string;
  stack?: string;
  /** The breadcrumbs: what the customer did before. */
  trail: string[];
}

const LONGEST_TRAIL = 200;
const MOST_REPORTS = 50;

/** Holds what would go to a crash service. It stays in memory, as no service is connected. */
const crashes = {
  userId: '',
  attributes: {} as Record<string, string>,
  trail: [] as string[],
  reports: [] as Report[],
};

addDeviceSwitches({ crashes });

export const crashReporter = {
  log(line: string) {
    crashes.trail.push(line);
    if (crashes.trail.length > LONGEST_TRAIL) crashes.trail.shift();
  },

  /**
   * Reports only the error's message: a failed request also holds its headers and body. A refusal of the bank is thrown
   * as its reply, which is no `Error` but has a message too.
   */
  recordError(error: unknown) {
    const { message = String(error), stack } = (error ?? {}) as Partial<Error>;
    crashes.reports.push({ message, stack, trail: [...crashes.trail] });
    if (crashes.reports.length > MOST_REPORTS) crashes.reports.shift();
  },

  setUserId(userId: string) {
    crashes.userId = userId;
  },

  setAttributes(attributes: Record<string, string>) {
    Object.assign(crashes.attributes, attributes);
  },
};
