import { type FunctionComponent, lazy } from 'react';

/**
 * A component whose code runs when it is first drawn, inside a `Suspense`. In the browser it is a file of its own,
 * which comes then.
 */
export const fetched = <Props>(load: () => Promise<FunctionComponent<Props>>) =>
  lazy(async () => ({ default: await load() }));
