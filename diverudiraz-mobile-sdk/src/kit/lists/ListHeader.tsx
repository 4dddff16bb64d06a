import type { ReactNode } from 'react';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { GradientBarContainer } from './GradientBarContainer';

interface ListTopProps {
  /** Stands on the dark background, above the white sheet. */
  card?: ReactNode;
  title?: string;
  /** The list's filters and notices. */
  children?: ReactNode;
}

/** What scrolls above the rows of a list. */
export const ListHeader = ({ card, title, children }: ListTopProps) => (
  <Box backgroundColor="NEUTRAL.900">
    <Box paddingHorizontal={16} paddingTop={16} paddingBottom={20}>
      {card}
    </Box>
    <GradientBarContainer>
      <Box gap={16} paddingTop={24} paddingBottom={8}>
        {title && (
          <Box paddingHorizontal={16}>
            <Text accessibilityRole="header" font="semibold" size="h6">
              {title}
            </Text>
          </Box>
        )}
        {children}
      </Box>
    </GradientBarContainer>
  </Box>
);
