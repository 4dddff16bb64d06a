import { useRoute } from '@react-navigation/native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';

/** Stands in for a screen that is still to be built. */
export const PlaceholderScreen = () => (
  <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="SHADES.DEFAULT">
    <Text size="h6">{useRoute().name}</Text>
  </Box>
);
