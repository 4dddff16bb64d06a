import type { ReactNode } from 'react';
import { Box } from '#/components/packages/Box';
import { useSdkTheme } from '#/components/packages/theme';
import { BottomFloat } from './BottomFloat';
import { PoweredBy } from './PoweredBy';

/** The footer of a screen with a single button. */
export const ActionPanel = ({ children }: { children: ReactNode }) => (
  <BottomFloat theme={useSdkTheme().theme}>
    <PoweredBy />
    <Box
      gap={16}
      padding={20}
      borderWidth={1}
      borderBottomWidth={0}
      borderColor="NEUTRAL.200"
      borderTopLeftRadius={8}
      borderTopRightRadius={8}
    >
      {children}
    </Box>
  </BottomFloat>
);
