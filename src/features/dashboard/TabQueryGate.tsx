import { createContext, type ReactNode, useContext } from 'react';
import { Box } from '#/components/global/Box';
import { QueryGate, type QueryState } from '#/components/global/notices/QueryGate';
import { scale } from '#/components/global/theme/scale';

const ErrorShownAboveContext = createContext(false);

/** When the dashboard's header already says that loading has failed, the tabs inside don't repeat it. */
export const ErrorShownOnce = ({
  isErrorShown,
  children,
}: {
  isErrorShown: boolean;
  children: ReactNode;
}) => <ErrorShownAboveContext value={isErrorShown}>{children}</ErrorShownAboveContext>;

export const useIsErrorShownAbove = () => useContext(ErrorShownAboveContext);

/** Replaces a tab, or a part of one, until it has loaded. */
export const TabQueryGate = (props: { queries: QueryState[]; isSmall?: boolean }) =>
  useIsErrorShownAbove() ? (
    <Box minHeight={scale(props.isSmall ? 150 : 260)} />
  ) : (
    <QueryGate hasPicture={false} {...props} />
  );
