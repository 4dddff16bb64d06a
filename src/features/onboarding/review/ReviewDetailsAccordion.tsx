import { type ReactNode, useState } from 'react';
import { Box } from '#/components/global/Box';
import { CollapsibleHeading } from '#/components/global/buttons/CollapsibleHeading';
import { Text } from '#/components/global/Text';
import { outlinedCard } from '#/components/global/theme/commonStyles';

/** A collapsible section, which is open at first. */
export function ReviewDetailsAccordion({ title, children }: { title: string; children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <Box style={outlinedCard}>
      <CollapsibleHeading isOpen={isOpen} onPress={() => setIsOpen(!isOpen)}>
        <Text variant="text16SB" color="primaryText" flex={1}>
          {title}
        </Text>
      </CollapsibleHeading>
      {isOpen && (
        <Box gap={16} paddingTop="spacing12">
          {children}
        </Box>
      )}
    </Box>
  );
}
