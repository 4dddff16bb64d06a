import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { FundDetailData } from '#/bank/funds/fundRecord';
import { Box } from '#/components/global/Box';
import { FilterPill } from '#/components/global/buttons/FilterPill';
import FontIcon from '#/components/global/pictures/FontIcon';
import { ExpenseRatiomodal } from '#/components/global/sheets/ExpenseRatiomodal';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { ReturnCalculatorIcon } from '#/icons';
import { SectionCard } from '../SectionCard';
import { LumpSumCalculator } from './LumpSumCalculator';
import { MonthlySIPCalculator } from './MonthlySIPCalculator';

const ids = testIds.fundDetailsFlow.return_cal;

const chipIds = testIds.fundDetailsFlow.fundsChip;

const CALCULATORS = ['goal.monthly_sip', 'goal.lump_sum'] as const;

/** Calculates what an investment in this fund would be worth now. */
export function ReturnCalculator({ fund }: { fund: FundDetailData }) {
  const { t } = useTranslation();
  const [kind, setKind] = useState<(typeof CALCULATORS)[number] | undefined>(CALCULATORS[0]);
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  return (
    <SectionCard
      Icon={ReturnCalculatorIcon}
      title={t('fund_details.return_cal')}
      iconKey={ids.fund_details_return_cal_icon}
      titleKey={ids.fund_details_return_cal}
      aside={
        <FontIcon
          name="info-circle"
          type="light"
          size={14}
          color={colors.greyText}
          accessibilityLabel={t('fund_details.return_calculator_info_modal_title')}
          onPress={() => setIsInfoOpen(true)}
          testIdKey={ids.fund_details_return_cal_btn}
        />
      }
    >
      <Box accessibilityRole="radiogroup" flexDirection="row" marginBottom="spacing20">
        {CALCULATORS.map((one, index) => (
          <Box key={one} {...testID(chipIds.fundschipButton + index)}>
            <FilterPill
              isDepositFilterPills
              labelTestId={chipIds.fundsChiptext + index}
              label={t(one)}
              isSelected={one === kind}
              onPress={() => setKind(one === kind ? undefined : one)}
            />
          </Box>
        ))}
      </Box>
      {kind === 'goal.monthly_sip' ? <MonthlySIPCalculator fund={fund} /> : <LumpSumCalculator fund={fund} />}
      <LazyMount isOpen={isInfoOpen}>
        {() => (
          <ExpenseRatiomodal
            isVisible={isInfoOpen}
            onClose={() => setIsInfoOpen(false)}
            title={t('fund_details.return_calculator_info_modal_title')}
            titleKey={ids.fund_details_return_calculator_exit_modal_title}
            des={t('fund_details.return_calculator_info_modal_desc')}
            descKey={ids.fund_details_return_calculator_exit_modal_title_desc}
            buttonKey={ids.fund_details_return_calculator_exit_modal_button}
            isVisibileModalOverlyTitle
          />
        )}
      </LazyMount>
    </SectionCard>
  );
}
