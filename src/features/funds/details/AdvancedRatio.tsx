/*
 * Draws a fund's risk figures from a table, one column for each entry of RATIOS, inside a
 * collapsible card. An entry says which field to read, which name its label and test identifiers
 * are built from, and what its sheet explains. hasRatios goes through the same table, so an added
 * ratio is drawn and counted without further changes there, but it needs a width of its own in
 * WIDTHS.
 */
import { useTranslation } from 'react-i18next';
import type { FundDetailData } from '#/bank/funds/fundRecord';
import { Box } from '#/components/global/Box';
import { testIds } from '#/components/global/testIds';
import { RiskIndicatorsIcon } from '#/icons';
import { figureOf } from '../figures';
import { DetailColumn } from './DetailColumn';
import type { Explanation } from './ExplainedTerm';
import { SectionCard } from './SectionCard';

const ids = testIds.fundDetailsFlow.risk_indicators;

interface Ratio {
  /**
   * The field that is read from the fund. It is also the React key, so it may occur only once in
   * the table.
   */
  figure: 'alpha' | 'beta' | 'sharpeRatio' | 'sortinoRatio' | 'standardDeviation';
  /**
   * Part of three keys: `sharpe` gives the label `fund_details.sharpe` and the identifiers
   * `fund_details_sharpe` and `fund_details_sharpe_value`. It can differ from the field, as with
   * `sharpeRatio`.
   */
  name: 'alpha' | 'beta' | 'sharpe' | 'sortino' | 'std_dev';
  explanation: Explanation;
}

/**
 * The order counts, since WIDTHS is matched by index: 40 + 30 + 30 fills the first line and 40 +
 * 60 the second. Moving an entry gives it the width of its new place.
 */
const RATIOS: Ratio[] = [
  {
    figure: 'alpha',
    name: 'alpha',
    explanation: [
      'fund_details.advance_alpha',
      'fund_details.advance_alpha_desc',
      [
        ids.fund_details_advance_alpha,
        ids.fund_details_advance_alpha_desc,
        ids.fund_details_advance_alpha_button,
      ],
    ],
  },
  {
    figure: 'beta',
    name: 'beta',
    explanation: [
      'fund_details.advance_beta',
      'fund_details.advance_beta_desc',
      [
        ids.fund_details_advance_beta,
        ids.fund_details_advance_beta_desc,
        ids.fund_details_advance_beta_button,
      ],
    ],
  },
  {
    figure: 'sharpeRatio',
    name: 'sharpe',
    explanation: [
      'fund_details.sharp_info_modal_title',
      'fund_details.sharp_info_modal_desc',
      [
        ids.fund_details_advance_sharpe,
        ids.fund_details_advance_sharpe_desc,
        ids.fund_details_advance_sharpe_button,
      ],
    ],
  },
  {
    figure: 'sortinoRatio',
    name: 'sortino',
    explanation: [
      'fund_details.what_does_p_b_ratio_mean',
      'fund_details.sortino_mean_des',
      [
        ids.fund_details_what_does_p_b_ratio_mean,
        ids.fund_details_sortino_mean_des,
        ids.fund_details_sortino_mean_des_button,
      ],
    ],
  },
  {
    figure: 'standardDeviation',
    name: 'std_dev',
    explanation: [
      'fund_details.std_dev_modal',
      'fund_details.std_dev_modal_desc',
      [
        ids.fund_details_std_dev_modal,
        ids.fund_details_std_dev_modal_desc,
        ids.fund_details_std_dev_modal_button,
      ],
    ],
  },
];

/** The last one gets the rest of the line, as its name is long in some languages. */
const WIDTHS = ['40%', '30%', '30%', '40%', '60%'] as const;

/**
 * Stops at the first figure that is truthy and gives a real boolean. Null, undefined and a numeric
 * 0 don't count, so a fund with nothing else yields false.
 */
export const hasRatios = (fund: FundDetailData) => RATIOS.some(({ figure }) => fund[figure]);

/** The risk that a scheme has taken over three years, and whether it paid off. */
export function AdvancedRatio({ fund }: { fund: FundDetailData }) {
  const { t } = useTranslation();
  // The card doesn't consult hasRatios, so the caller has to if an empty card is unwanted. The
  // standard deviation alone has a space before its percent sign.
  return (
    <SectionCard
      Icon={RiskIndicatorsIcon}
      title={t('fund_details.risk_indicators')}
      iconKey={`${ids.risk_indicators_title}_icon`}
      titleKey={ids.risk_indicators_title}
      isCollapsible
    >
      <Box flexDirection="row" flexWrap="wrap">
        {RATIOS.map(({ figure, name, explanation }, index) => (
          <DetailColumn
            key={figure}
            width={WIDTHS[index]}
            subText={`fund_details.${name}`}
            text={figureOf(fund[figure], figure === 'standardDeviation' ? ' %' : '%')}
            explanation={explanation}
            subTextTestKey={ids[`fund_details_${name}`]}
            textTestKey={ids[`fund_details_${name}_value`]}
          />
        ))}
      </Box>
    </SectionCard>
  );
}
