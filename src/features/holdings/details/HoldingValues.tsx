import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { FolioHolding } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import { LabelValue } from '#/components/global/lists/LabelValue';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import { dateFormats, HYPHEN_PLACEHOLDER } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import type { TextKey } from '#/core/i18n/i18n';
import { currencyFormatterWithRupee, toFixedNumber } from '#/core/money/money';

const ids = testIds.sipCalendar;

const rupees = (amount?: number, decimals = 2) =>
  amount ? currencyFormatterWithRupee(amount, decimals) : HYPHEN_PLACEHOLDER;

interface HoldingValuesProps {
  holding: FolioHolding;
  /** Opens the explanation of the daily change. */
  onPressInfo: () => void;
}

/** The value of a holding, its cost, and its gains. */
export function HoldingValues({ holding, onPressInfo }: HoldingValuesProps) {
  const { t } = useTranslation();
  const { instrumentMovementFromPreviousPrice: movement, instrumentLastPrice: price } = holding;
  const { totalInvestedAmount: invested, xirr, instrumentLastPriceDate: priceDate, quantity } = holding;
  const { unrealizedLongTermCapitalGain: longTerm, unrealizedShortTermCapitalGain: shortTerm } = holding;
  return (
    <Box gap={spacing.spacing20}>
      <LabelValue
        label={t('common.market_value')}
        value={rupees(holding.totalCurrentValue)}
        valueVariant="text24B"
        labelTestId={ids.my_sip_list_detail_sip_market_amount_label}
        valueTestId={ids.my_sip_list_detail_sip_market_amount_value}
      />
      <Box style={styles.figures}>
        <Figure
          label="dashboard.gain"
          value={rupees(holding.absoluteProfitLoss)}
          change={holding.percentageProfitLoss}
        />
        <Figure
          label="dashboard.one_day_change"
          value={movement === undefined ? '₹-' : currencyFormatterWithRupee(movement, 2)}
          change={holding.instrumentPercentageMovementFromPreviousPrice}
          onPressInfo={onPressInfo}
        />
        <Figure label="dashboard.invested_value" value={rupees(invested)} labelId={invested} />
        <Figure
          label="dashboard.xirr"
          value={xirr ? `${toFixedNumber(xirr, 2)}%` : HYPHEN_PLACEHOLDER}
          labelId={xirr}
        />
        <Figure label="dashboard.current_nav" value={rupees(price, 4)} labelId={price} valueId={price} />
        <Figure
          label="dashboard.nav_date"
          value={formatDateWithCustomFormat(priceDate, dateFormats.DDMMMYYYY_DASH) || HYPHEN_PLACEHOLDER}
          labelId={price}
          valueId={priceDate}
        />
        <Figure label="dashboard.ltcg" value={rupees(longTerm)} labelId={longTerm} />
        <Figure label="dashboard.stcg" value={rupees(shortTerm)} labelId={shortTerm} />
        <Figure
          label="dashboard.units"
          value={quantity ? toFixedNumber(quantity, 3) : HYPHEN_PLACEHOLDER}
          valueId={quantity}
        />
      </Box>
    </Box>
  );
}

interface FigureProps {
  label: TextKey;
  value: string;
  /** In per cent, shown in brackets after the value. */
  change?: number;
  onPressInfo?: () => void;
  /** The test identifiers start with values from the bank: `labelId` for the label's, `valueId` for the value's. */
  labelId?: string | number;
  valueId?: string | number;
}

function Figure({ label, value, change, onPressInfo, labelId = '', valueId = '' }: FigureProps) {
  const { t } = useTranslation();
  return (
    <LabelValue
      label={t(label)}
      labelTestId={`${labelId}${ids.my_sip_list_detail_list_label}`}
      labelEnd={
        onPressInfo && (
          <FontIcon
            name="info-circle"
            size={12}
            color={colors.greyText}
            accessibilityLabel={t('common.know_more')}
            onPress={onPressInfo}
          />
        )
      }
      value={
        <Text
          variant="text14SB"
          color="primaryText"
          {...testID(`${valueId}${ids.my_sip_list_detail_list_value}`)}
        >
          {value}
          {change !== undefined && (
            <Text variant="text14SB" color={change >= 0 ? 'successColor' : 'redText'}>
              {` (${change ? toFixedNumber(change, 2) : 0}%)`}
            </Text>
          )}
        </Text>
      }
      style={styles.figure}
    />
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.spacing20 },
  figure: { width: '50%', paddingRight: spacing.spacing8 },
});
