import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { customCurrencyFormatter } from '#/core/money';
import { type CartPart, partTitle } from './parts';

const ids = testIds.diyFlow;

interface SectionDIYHeaderProps {
  /** SIPs; else lump sums. */
  sip?: boolean;
  /** Those that end, or are sold. */
  stop?: boolean;
  investmentCount: number;
  totalAmount: number;
}

function partOf(isSip: boolean, isStop: boolean): CartPart {
  if (isSip) return isStop ? 'sipsToStop' : 'sipsToStart';
  return isStop ? 'lumpsumsToSell' : 'lumpsumsToBuy';
}

/** The head of a list of orders: how many there are, and what they come to. */
export function SectionDIYHeader({
  sip = false,
  stop = false,
  investmentCount,
  totalAmount,
}: SectionDIYHeaderProps) {
  const { t } = useTranslation();
  const kind = `${sip ? 'sip' : 'lumpsum'}_${stop ? 'stop' : 'start'}` as const;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={scale(8)}
      paddingVertical="spacing12"
      paddingHorizontal="spacing16"
      backgroundColor={stop ? 'errorBackground' : 'dullRequestGreen'}
    >
      <Box
        width={scale(8)}
        height={scale(8)}
        borderRadius="radius4"
        backgroundColor={stop ? 'redText' : 'successColor'}
      />
      <Text
        variant="text14SB"
        color="primaryText"
        flex={1}
        {...testID(ids[`diy_investment_cart_list_${kind}`])}
      >
        {partTitle(partOf(sip, stop), investmentCount, t)}
      </Text>
      {totalAmount !== 0 && (
        <Text
          variant="text14SB"
          color="primaryText"
          {...testID(ids[`diy_investment_cart_list_item_${kind}`])}
        >
          {customCurrencyFormatter(totalAmount)}
        </Text>
      )}
    </Box>
  );
}
