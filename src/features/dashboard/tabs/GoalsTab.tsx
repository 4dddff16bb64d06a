import { Box } from '#/components/global/Box';

/** Holds the place of this tab until it is built. */
export const GoalsTab = () => <Box height={200} />;
