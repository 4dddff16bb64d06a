import { TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { FoldingArrow } from '#/components/global/buttons/FoldingHeading';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { HYPHEN_PLACEHOLDER, type lumpsum, sip } from '#/core/constants';
import { customCurrencyFormatter } from '#/core/money';
import { CutoffPassed } from '../items/notices';
import { endOf } from './cardIds';

const ids = testIds.basketFlow;

export interface CartCollapsibleHeaderProps {
  /** With the number of items: "2 SIPs to Start". */
  header: string;
  amount?: number;
  showDetails: boolean;
  handleShowDetails: (isOpen: boolean) => void;
  isFlowFrom: typeof sip | typeof lumpsum;
  /** How many items there are. */
  count: number;
  /** The basket of a goal's plan to which the part belongs. */
  basketNumber?: number;
}

/** The head of a part of the cart, which opens and closes it. */
export function CartCollapsibleHeader({
  header,
  amount,
  showDetails,
  handleShowDetails,
  isFlowFrom,
  count,
  basketNumber,
}: CartCollapsibleHeaderProps) {
  const hasIds = basketNumber !== undefined && isFlowFrom === sip;
  const id = (key: string, figure: number | string) =>
    testID(hasIds ? key + figure + endOf(basketNumber) : undefined);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-expanded={showDetails}
      onPress={() => handleShowDetails(!showDetails)}
      {...testID(hasIds ? ids.collapsible_sip_header_container : undefined)}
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
        <Text
          variant="text14SB"
          color="primaryText"
          flex={1}
          {...id(ids.collapsible_sip_header_label, count)}
        >
          {header}
        </Text>
        <Text variant="text14SB" color="primaryText" {...id(ids.collapsible_sip_header_value, amount ?? '')}>
          {amount ? customCurrencyFormatter(amount) : HYPHEN_PLACEHOLDER}
        </Text>
        <FoldingArrow isOpen={showDetails} />
      </Box>
      {isFlowFrom === sip && <CutoffPassed />}
      <Box height={scale(12)} backgroundColor="balanceBlueBox" />
    </TouchableOpacity>
  );
}
