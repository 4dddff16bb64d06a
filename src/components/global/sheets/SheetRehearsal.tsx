import { useEffect, useState } from 'react';
import { after } from '#/core/clock';
import { fetched } from '../fetched';

const UnseenSheet = fetched(async () => (await import('./SheetWindow')).UnseenSheet, null);

/**
 * Once in a run, in a quiet moment, a sheet that nobody sees tries its moves. All that they need is then at hand, and
 * the first real sheet opens at once.
 */
export function SheetRehearsal() {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => after(1000, () => setIsOn(true)), []);
  return isOn && <UnseenSheet onGone={() => setIsOn(false)} />;
}
