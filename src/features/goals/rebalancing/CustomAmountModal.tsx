import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { DualHorizontalButtons } from '#/components/global/buttons/DualButtons';
import { AmountField } from '#/components/global/fields/AmountField';
import { limitBrokenBy } from '#/components/global/fields/amount';
import { CheckBoxField } from '#/components/global/fields/CheckBoxField';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import { spacing } from '#/components/global/theme/spacing';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { addCurrency, shorthandFormatterWithCurrency } from '#/core/money/money';
import { type Amounts, INVESTMENT_LIMITS } from '../goalMath';
import { type ChosenKinds, INVESTMENT_KINDS, investedOf, isInvestable } from '../planning/investedAmounts';

const { pages, cta } = analyticsKeys;
const ids = testIds.modelPortfolio;
const LINK_NAMES = { sip: 'SIP', lumpsum: 'Lump sum' };
const BOTH: ChosenKinds = { sip: true, lumpsum: true };
const NO_AMOUNTS: Amounts = { sip: 0, lumpsum: 0 };

interface CustomAmountModalProps {
  isVisible: boolean;
  suggested: Amounts;
  onSave: (amounts: Amounts) => void;
  onCancel: () => void;
}

/** The sheet for the customer's own amounts. It still has them when it opens again. */
export function CustomAmountModal({ isVisible, suggested, onSave, onCancel }: CustomAmountModalProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = usePageLoad(isVisible ? pages.Rebalancing_Custom_option : undefined);
  const [chosen, setChosen] = useState(BOTH);
  /** A field is missing here until something has been typed in it. An emptied field has 0. */
  const [typed, setTyped] = useState<Partial<Amounts>>({});
  const amounts = { ...NO_AMOUNTS, ...typed };

  const labels = { sip: t('goal.sip'), lumpsum: t('goal.lumpsum') };
  const fieldLabels = { sip: t('goal.sip_amount'), lumpsum: t('diy.lumpsum_amount') };
  const toggle = (kind: keyof Amounts) => {
    if (!chosen[kind]) handleClickEvent(LINK_NAMES[kind]);
    setChosen({ ...chosen, [kind]: !chosen[kind] });
  };
  const reset = () => {
    handleClickEvent(cta.Reset);
    setChosen(BOTH);
    setTyped({});
  };
  const save = () => {
    handleClickEvent(cta.Save);
    onSave(investedOf(amounts, chosen));
  };
  const cancel = () => {
    handleClickEvent(cta.Cancel);
    onCancel();
  };
  return (
    <SwipeableModal
      isVisible={isVisible}
      onBackdropPress={cancel}
      onSwipeComplete={cancel}
      handleBackButton={cancel}
    >
      <Box gap={spacing.spacing16}>
        <Box>
          <Text accessibilityRole="header" variant="text18SB" color="primaryText">
            {t('goal.enter_amount')}
          </Text>
          <Text variant="text12" color="greyText">
            {t('goal.invest_sip_lp_both')}
          </Text>
        </Box>
        <Box flexDirection="row" alignItems="center" gap={spacing.spacing16}>
          {INVESTMENT_KINDS.map(kind => (
            <CheckBoxField
              key={kind}
              rightTextStyle
              checkStyle={null}
              checked={chosen[kind]}
              onChecked={() => toggle(kind)}
              title={labels[kind]}
            />
          ))}
          <Box flex={1} />
          <ClickableText variant="text14SB" color="primaryColor" onPress={reset}>
            {t('goal.reset')}
          </ClickableText>
        </Box>
        {INVESTMENT_KINDS.filter(kind => chosen[kind]).map(kind => {
          const limits = INVESTMENT_LIMITS[kind];
          const minimum = t('goal.min_goal_amount', { minValue: addCurrency(limits.min) });
          const isTooSmall = kind in typed && limitBrokenBy(amounts[kind], limits) === 'min';
          return (
            <AmountField
              key={kind}
              label={fieldLabels[kind]}
              value={amounts[kind]}
              onChange={amount => setTyped(before => ({ ...before, [kind]: amount }))}
              largest={limits.max}
              hint={minimum}
              error={isTooSmall ? minimum : undefined}
              messageTestId={isTooSmall ? ids.model_text_err1 : ids.model_text_err2}
            />
          );
        })}
        <Box backgroundColor="balanceBlueBox" borderRadius="radius8" padding="spacing12">
          <Text variant="text12" color="primaryText">
            {t('goal.suggested_amount_tag', {
              sipAmount: shorthandFormatterWithCurrency(suggested.sip),
              lumpsumAmount: shorthandFormatterWithCurrency(suggested.lumpsum),
            })}
          </Text>
        </Box>
        <DualHorizontalButtons
          leftButtonLabel={t('common.cancel')}
          onPressLeftButton={cancel}
          rightButtonLabel={t('common.save')}
          rightButtonDisabled={!isInvestable(amounts, chosen)}
          onPressRightButton={save}
        />
      </Box>
    </SwipeableModal>
  );
}
