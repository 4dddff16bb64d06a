import type { ReactNode } from 'react';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { scale } from '#/components/global/theme/scale';

interface CartSectionHeadingProps {
  title: string;
  amount?: string;
  /** The orders of this section sell, or stop a SIP. */
  isStop?: boolean;
  titleKey?: string;
  amountKey?: string;
  /** Shown at the end. */
  children?: ReactNode;
}

/** The heading of one section of the cart, with its total. */
export const CartSectionHeading = ({
  title,
  amount,
  isStop,
  titleKey,
  amountKey,
  children,
}: CartSectionHeadingProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap={scale(8)}
    paddingVertical="spacing12"
    paddingHorizontal="spacing16"
    backgroundColor={isStop ? 'errorBackground' : 'dullRequestGreen'}
  >
    <Box
      width={scale(8)}
      height={scale(8)}
      borderRadius="radius4"
      backgroundColor={isStop ? 'redText' : 'successColor'}
    />
    <Text variant="text14SB" color="primaryText" flex={1} {...testID(titleKey)}>
      {title}
    </Text>
    {amount !== undefined && (
      <Text variant="text14SB" color="primaryText" {...testID(amountKey)}>
        {amount}
      </Text>
    )}
    {children}
  </Box>
);
