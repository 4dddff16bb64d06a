import { Box } from '#/components/global/Box';
import { LoadFailed } from '#/components/global/notices/LoadFailed';
import { PageLoader } from '#/components/global/notices/PageLoader';
import { scale } from '#/components/global/theme/scale';

export interface Load {
  isFailing: boolean;
  isPaused: boolean;
  tryAgain: () => void;
}

/** In place of figures that haven't arrived. A failed load is tried again by itself too. */
export function TabLoader({ loads, isSmall = false }: { loads: Load[]; isSmall?: boolean }) {
  const failing = loads.filter(({ isFailing }) => isFailing);
  return (
    <Box minHeight={scale(isSmall ? 150 : 260)} justifyContent="center">
      {failing.length > 0 ? (
        <LoadFailed
          isOffline={failing.some(({ isPaused }) => isPaused)}
          onRetry={() => {
            for (const { tryAgain } of failing) tryAgain();
          }}
        />
      ) : (
        <PageLoader newLoader={!isSmall} />
      )}
    </Box>
  );
}
