import { useEffect, useState } from 'react';
import { after } from '#/core/clock';
import { lazyComponent } from '../lazyComponent';

const HiddenSheet = lazyComponent(async () => (await import('./SheetModal')).HiddenSheet, null);

/**
 * Warms up the code of sheets: once, in an idle moment, an invisible sheet runs its animations. The first real one then
 * opens without delay.
 */
export function SheetPreloader() {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => after(1000, () => setIsOn(true)), []);
  return isOn && <HiddenSheet onClosed={() => setIsOn(false)} />;
}
