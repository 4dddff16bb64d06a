import { useTranslation } from 'react-i18next';
import { TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { getMaskedString } from '#/components/global/text/masks';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import {
  type Amount,
  currencyFormatterWithRupee,
  getAfterDecimalValue,
  removeDecimal,
} from '#/core/money/money';
import { Gain } from './Gain';

const ids = testIds.dashboardFlow;

interface TotalMarketValueViewProps {
  isAmountVisible: boolean;
  toggleIsAmountVisible: () => void;
  totalCurrentValue: number;
  profit?: Amount;
  percentageProfitLoss?: Amount;
  /** The gain is for mutual funds only. It shows if the customer holds nothing else. */
  isMfHoldingAvailable: boolean;
}

/** The value of all holdings, with a button to hide it. */
export function TotalMarketValueView({
  isAmountVisible,
  toggleIsAmountVisible,
  totalCurrentValue,
  profit,
  percentageProfitLoss,
  isMfHoldingAvailable,
}: TotalMarketValueViewProps) {
  const { t } = useTranslation();
  const hasHoldings = totalCurrentValue > 0;
  const total = hasHoldings ? currencyFormatterWithRupee(totalCurrentValue, 2) : HYPHEN_PLACEHOLDER;
  return (
    <Box alignItems="center" paddingHorizontal="spacing20">
      <Box flexDirection="row" alignItems="center">
        <Text
          accessibilityRole="header"
          variant="text12"
          color="lightGrayText"
          marginRight="spacing8"
          {...testID(ids.dashboard_flow_total_market_value_text)}
        >
          {t('dashboard.market_value')}
        </Text>
        <TouchableOpacity
          accessibilityRole="switch"
          aria-checked={isAmountVisible}
          accessibilityLabel={t('dashboard.market_value')}
          hitSlop={15}
          onPress={toggleIsAmountVisible}
          {...testID(ids.dashboard_flow_eye_icon)}
        >
          <FontIcon
            name={isAmountVisible ? 'eye' : 'eye-slash'}
            size={scale(14)}
            color={colors.lightGrayText}
          />
        </TouchableOpacity>
      </Box>
      <Text
        variant="text28SB"
        color="whiteText"
        numberOfLines={1}
        adjustsFontSizeToFit
        {...testID(ids.dashboard_flow_total_market_value)}
      >
        {isAmountVisible ? removeDecimal(total) : getMaskedString()}
        {isAmountVisible && (
          <Text variant="text20B" color="whiteText">
            {getAfterDecimalValue(total)}
          </Text>
        )}
      </Text>
      {hasHoldings && isMfHoldingAvailable && isAmountVisible && (
        <Gain
          variant="text14M"
          amount={profit}
          percentage={percentageProfitLoss}
          format={amount => currencyFormatterWithRupee(amount, 2)}
        />
      )}
    </Box>
  );
}
