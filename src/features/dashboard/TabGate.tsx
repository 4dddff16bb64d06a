import { createContext, type ReactNode, useContext } from 'react';
import { Box } from '#/components/global/Box';
import { Gate, type Load } from '#/components/global/notices/Gate';
import { scale } from '#/components/global/theme/scale';

const SaidAbove = createContext(false);

/** Around a dashboard whose header says that the bank can't be had: the rest needn't repeat it. */
export const SaidOnce = ({ isSaid, children }: { isSaid: boolean; children: ReactNode }) => (
  <SaidAbove value={isSaid}>{children}</SaidAbove>
);

export const useIsSaidAbove = () => useContext(SaidAbove);

/** In place of a tab, or a part of one, that hasn't arrived. */
export const TabGate = (props: { loads: Load[]; isSmall?: boolean }) =>
  useIsSaidAbove() ? <Box minHeight={scale(props.isSmall ? 150 : 260)} /> : <Gate {...props} />;
