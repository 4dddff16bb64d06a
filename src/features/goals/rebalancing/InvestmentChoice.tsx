import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { LabelPill } from '#/components/global/lists/LabelPill';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { currencyFormatterWithRupee, shorthandFormatterWithCurrency } from '#/core/money/money';
import type { Amounts } from '../goalMath';
import type { InvestmentType } from './additionalInvestment';

interface InvestmentChoiceProps {
  choice?: InvestmentType;
  /** The bank's recommendation, and the customer's own amounts. */
  needed: Amounts;
  custom: Amounts;
  onChoose: (type: InvestmentType) => void;
}

/** The choice between a higher SIP, a lump sum, or own amounts. */
export function InvestmentChoice({ choice, needed, custom, onChoose }: InvestmentChoiceProps) {
  const { t } = useTranslation();
  const labels = {
    sip: t('goal.sip_of', { sipAmount: currencyFormatterWithRupee(needed.sip, 2) }),
    lumpsum: t('goal.lumpsum_of', { lumpsumAmount: currencyFormatterWithRupee(needed.lumpsum, 2) }),
    custom: t('goal.custom'),
  };
  return (
    <Box accessibilityRole="radiogroup">
      <Text accessibilityRole="header" variant="text16SB" color="primaryText">
        {t('goal.set_additional_investment')}
      </Text>
      <Text variant="text12" color="greyText" marginBottom="spacing8">
        {t('goal.choose_sip_lumpsum')}
      </Text>
      {(['sip', 'lumpsum', 'custom'] as const).map(type => {
        const isChosen = type === choice;
        return (
          <TouchableOpacity
            key={type}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(type)}
            style={styles.row}
          >
            <RadioButton isChecked={isChosen} />
            <Box flex={1}>
              <Text
                variant={isChosen ? 'text14Bold' : 'text14'}
                color={isChosen ? 'primaryColor' : 'primaryText'}
              >
                {labels[type]}
              </Text>
              {isChosen && type === 'custom' && (
                <Text variant="text12" color="greyText">
                  {t('goal.sip_amount_lumpsum_amount', {
                    sipAmount: shorthandFormatterWithCurrency(custom.sip),
                    lumpsumAmount: shorthandFormatterWithCurrency(custom.lumpsum),
                  })}
                </Text>
              )}
            </Box>
            {type !== 'custom' && (
              <LabelPill
                label={t('goal.recommended')}
                textVariant="text10M"
                backgroundColor="successStatusColor"
                textColor="successStatusText"
                containerStyle={styles.tag}
              />
            )}
            {isChosen && type === 'custom' && (
              <FontIcon name="pen" size={scale(14)} color={colors.primaryColor} />
            )}
          </TouchableOpacity>
        );
      })}
    </Box>
  );
}

const styles = StyleSheet.create({
  tag: { alignSelf: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing12,
    minHeight: scale(48),
    paddingVertical: spacing.spacing8,
  },
});
