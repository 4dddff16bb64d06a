import { Box } from '#/components/global/Box';
import { PageLoader } from '#/components/global/PageLoader';
import { scale } from '#/components/global/theme/scale';

/** In place of a tab whose figures haven't arrived. A failed load is tried again behind it. */
export const TabLoader = () => (
  <Box height={scale(260)}>
    <PageLoader />
  </Box>
);
