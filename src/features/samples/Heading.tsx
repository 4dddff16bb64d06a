import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';

/** A screen's heading, and a text that explains it. */
export const Heading = ({ title, text }: { title: string; text?: string }) => (
  <Box gap={4}>
    <Text accessibilityRole="header" variant="text20SB" color="primaryText">
      {title}
    </Text>
    {text && (
      <Text variant="text14" color="greyText">
        {text}
      </Text>
    )}
  </Box>
);
