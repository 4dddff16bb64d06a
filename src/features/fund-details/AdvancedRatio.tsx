/*
 * Lays out five risk figures of a fund in a collapsible card. Each column receives a translation
 * key for its label, a value that figureOf has formatted with a percent suffix, and the
 * translation keys of an explanation that DetailColumn shows in a sheet when the column is
 * pressed. hasRatios looks at the same five fields, but AdvancedRatio doesn't call it: the card is
 * drawn even when no figure is there, so whether to show it is the caller's choice.
 */
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { testIds } from '#/components/global/testIds';
import type { FundDetailData } from '#/features/fund-discovery/fundRecord';
import { RiskIndicatorsIcon } from '#/icons';
import { DetailColumn } from './DetailColumn';
import { figureOf } from './figures';
import { SectionCard } from './SectionCard';

/**
 * Names from this group are test identifiers. The strings below that start with `fund_details.`
 * are translation keys, so the two can't be swapped although they look alike.
 */
const ids = testIds.fundDetailsFlow.risk_indicators;

/**
 * One figure is enough: with only a beta of 0.9 the result is true. Null, undefined and a numeric
 * 0 all count as no figure. Boolean matters because the bare chain would give back its last
 * operand, and a 0 used as `0 && element` would be rendered as text outside a Text, which React
 * Native rejects.
 */
export const hasRatios = ({ alpha, beta, sharpeRatio, sortinoRatio, standardDeviation }: FundDetailData) =>
  Boolean(alpha || beta || sharpeRatio || sortinoRatio || standardDeviation);

/** How much a scheme dared over three years, and whether that paid. */
export function AdvancedRatio({ fund }: { fund: FundDetailData }) {
  // Needed for the card's title only. The columns take keys and translate them on their own.
  const { t } = useTranslation();
  // The widths depend on the order of the columns: 40 + 30 + 30 fills the first line, so the
  // fourth column wraps and shares the second line with the fifth, 40 + 30. Changing one width or
  // moving a column can push its neighbours to another line.
  return (
    <SectionCard
      Icon={RiskIndicatorsIcon}
      title={t('fund_details.risk_indicators')}
      iconKey={`${ids.risk_indicators_title}_icon`}
      titleKey={ids.risk_indicators_title}
      isCollapsible
    >
      <Box flexDirection="row" flexWrap="wrap">
        <DetailColumn
          width="40%"
          subText="fund_details.alpha"
          text={figureOf(fund.alpha, '%')}
          explanation={[
            'fund_details.advance_alpha',
            'fund_details.advance_alpha_desc',
            [
              ids.fund_details_advance_alpha,
              ids.fund_details_advance_alpha_desc,
              ids.fund_details_advance_alpha_button,
            ],
          ]}
          subTextTestKey={ids.fund_details_alpha}
          textTestKey={ids.fund_details_alpha_value}
        />
        <DetailColumn
          width="30%"
          subText="fund_details.beta"
          text={figureOf(fund.beta, '%')}
          explanation={[
            'fund_details.advance_beta',
            'fund_details.advance_beta_desc',
            [
              ids.fund_details_advance_beta,
              ids.fund_details_advance_beta_desc,
              ids.fund_details_advance_beta_button,
            ],
          ]}
          subTextTestKey={ids.fund_details_beta}
          textTestKey={ids.fund_details_beta_value}
        />
        <DetailColumn
          width="30%"
          subText="fund_details.sharpe"
          text={figureOf(fund.sharpeRatio, '%')}
          explanation={[
            'fund_details.sharp_info_modal_title',
            'fund_details.sharp_info_modal_desc',
            [
              ids.fund_details_advance_sharpe,
              ids.fund_details_advance_sharpe_desc,
              ids.fund_details_advance_sharpe_button,
            ],
          ]}
          subTextTestKey={ids.fund_details_sharpe}
          textTestKey={ids.fund_details_sharpe_value}
        />
        <DetailColumn
          width="40%"
          subText="fund_details.sortino"
          text={figureOf(fund.sortinoRatio, '%')}
          explanation={[
            'fund_details.what_does_p_b_ratio_mean',
            'fund_details.sortino_mean_des',
            [
              ids.fund_details_what_does_p_b_ratio_mean,
              ids.fund_details_sortino_mean_des,
              ids.fund_details_sortino_mean_des_button,
            ],
          ]}
          subTextTestKey={ids.fund_details_sortino}
          textTestKey={ids.fund_details_sortino_value}
        />
        <DetailColumn
          width="30%"
          subText="fund_details.std_dev"
          text={figureOf(fund.standardDeviation, ' %')}
          explanation={[
            'fund_details.std_dev_modal',
            'fund_details.std_dev_modal_desc',
            [
              ids.fund_details_std_dev_modal,
              ids.fund_details_std_dev_modal_desc,
              ids.fund_details_std_dev_modal_button,
            ],
          ]}
          subTextTestKey={ids.fund_details_std_dev}
          textTestKey={ids.fund_details_std_dev_value}
        />
      </Box>
    </SectionCard>
  );
}
