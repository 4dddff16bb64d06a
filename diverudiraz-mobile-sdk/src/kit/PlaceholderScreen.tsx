import { useRoute } from '@react-navigation/native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { SafeArea } from './SafeArea';

/** Stands in for a screen that is still to be built. */
export const PlaceholderScreen = () => (
  <SafeArea>
    <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="SHADES.DEFAULT">
      <Text size="h6">{useRoute().name}</Text>
    </Box>
  </SafeArea>
);
