import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';

/** The customer to whom the passbook belongs, on a dark background. */
export const ProfileInfoCard = ({ name = '', email = '' }: { name?: string; email?: string }) => (
  <Box alignItems="center" gap={4} padding={20} backgroundColor="NEUTRAL.900">
    {name !== '' && (
      <Text font="semibold" size="h5" color="SHADES.WHITE_00" align="center">
        {name}
      </Text>
    )}
    <Text size="xsmall" color="NEUTRAL.400" align="center">
      {email}
    </Text>
  </Box>
);
