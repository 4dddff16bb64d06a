import { createContext, type ReactNode, useContext } from 'react';
import { Box } from '#/components/global/Box';
import { Gate, type Load } from '#/components/global/notices/Gate';
import { scale } from '#/components/global/theme/scale';

const SaidAbove = createContext(false);

/** When the dashboard's header already says that loading has failed, the tabs inside don't repeat it. */
export const SaidOnce = ({ isSaid, children }: { isSaid: boolean; children: ReactNode }) => (
  <SaidAbove value={isSaid}>{children}</SaidAbove>
);

export const useIsSaidAbove = () => useContext(SaidAbove);

/** Replaces a tab, or a part of one, until it has loaded. */
export const TabGate = (props: { loads: Load[]; isSmall?: boolean }) =>
  useIsSaidAbove() ? (
    <Box minHeight={scale(props.isSmall ? 150 : 260)} />
  ) : (
    <Gate hasPicture={false} {...props} />
  );
