import { useEffect, useState } from 'react';
import { after } from '#/core/clock';
import { fetched } from '../fetched';

const UnseenSheet = fetched(async () => (await import('./SheetWindow')).UnseenSheet, null);

/**
 * Warms up the code of sheets: once, in an idle moment, an invisible sheet runs its animations. The first real one then
 * opens without delay.
 */
export function SheetRehearsal() {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => after(1000, () => setIsOn(true)), []);
  return isOn && <UnseenSheet onGone={() => setIsOn(false)} />;
}
