import { createContext, type ReactNode, useContext } from 'react';
import { Box } from '#/components/global/Box';
import { type Load, QueryGate } from '#/components/global/notices/QueryGate';
import { scale } from '#/components/global/theme/scale';

const SaidAboveContext = createContext(false);

/** When the dashboard's header already says that loading has failed, the tabs inside don't repeat it. */
export const SaidOnce = ({ isSaid, children }: { isSaid: boolean; children: ReactNode }) => (
  <SaidAboveContext value={isSaid}>{children}</SaidAboveContext>
);

export const useIsSaidAbove = () => useContext(SaidAboveContext);

/** Replaces a tab, or a part of one, until it has loaded. */
export const TabGate = (props: { queries: Load[]; isSmall?: boolean }) =>
  useIsSaidAbove() ? (
    <Box minHeight={scale(props.isSmall ? 150 : 260)} />
  ) : (
    <QueryGate hasPicture={false} {...props} />
  );
