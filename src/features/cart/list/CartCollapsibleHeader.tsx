import { TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { FoldingArrow } from '#/components/global/buttons/FoldingHeading';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { scale } from '#/components/global/theme/scale';
import { HYPHEN_PLACEHOLDER, type lumpsum, sip } from '#/core/constants';
import { customCurrencyFormatter } from '#/core/money';
import { CutoffPassed } from '../items/notices';
import { useHeaderIds } from './listIds';

export interface CartCollapsibleHeaderProps {
  /** With the number of items: "2 SIPs to Start". */
  header: string;
  amount?: number;
  showDetails: boolean;
  handleShowDetails: (isOpen: boolean) => void;
  isFlowFrom: typeof sip | typeof lumpsum;
  /** How many items there are. */
  count: number;
}

/** The head of a part of the cart, which opens and closes it. */
export function CartCollapsibleHeader({
  header,
  amount,
  showDetails,
  handleShowDetails,
  isFlowFrom,
  count,
}: CartCollapsibleHeaderProps) {
  const ids = useHeaderIds(isFlowFrom, count, amount);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-expanded={showDetails}
      onPress={() => handleShowDetails(!showDetails)}
      {...testID(ids?.header)}
    >
      <Box
        flexDirection="row"
        alignItems="center"
        gap={scale(8)}
        paddingVertical="spacing12"
        paddingHorizontal="spacing16"
        backgroundColor="dullRequestGreen"
      >
        <Box width={scale(8)} height={scale(8)} borderRadius="radius4" backgroundColor="successColor" />
        <Text variant="text14SB" color="primaryText" flex={1} {...testID(ids?.label)}>
          {header}
        </Text>
        <Text variant="text14SB" color="primaryText" {...testID(ids?.amount)}>
          {amount ? customCurrencyFormatter(amount) : HYPHEN_PLACEHOLDER}
        </Text>
        <FoldingArrow isOpen={showDetails} />
      </Box>
      {isFlowFrom === sip && <CutoffPassed />}
      <Box height={scale(12)} backgroundColor="balanceBlueBox" />
    </TouchableOpacity>
  );
}
