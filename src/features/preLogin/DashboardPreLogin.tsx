import { Box } from '#/components/global/Box';

/** Holds the place of this tab until it is built. */
export const DashboardPreLogin = () => <Box flex={1} backgroundColor="mainBackground" />;
