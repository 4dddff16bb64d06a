import { arc } from 'd3-shape';
import { useTranslation } from 'react-i18next';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { InvestmentProfileIcon } from '#/icons';
import { RISK_MAPPING_DATA, riskLevelOf } from './riskLevels';
import { SectionCard } from './SectionCard';

const ids = testIds.fundDetailsFlow.fund_details_risk_meter;

/** The fund's level of risk, in the form that the regulator requires. */
export function RiskMeter({ riskName }: { riskName: string }) {
  const { t } = useTranslation();
  const level = riskLevelOf(riskName);
  return (
    <SectionCard
      Icon={InvestmentProfileIcon}
      title={t('fund_details.riskometer')}
      titleKey={ids.fund_details_risk_meter_risk_title}
    >
      {level >= 0 && (
        <Box alignItems="center" marginBottom="spacing12">
          <Riskometer level={level} />
        </Box>
      )}
      <Text
        variant="text14"
        color="primaryText"
        textAlign="center"
        {...testID(ids.fund_details_risk_meter_risk_msg_prefix)}
      >
        {`${t('fund_details.risk_msg_prefix')} `}
        {riskName !== '' && (
          <Text variant="text14SB" {...testID(ids.fund_details_risk_meter_principle_at_risk)}>
            {t('fund_details.principle_at_risk', { selectedRisk: riskName })}
          </Text>
        )}
      </Text>
    </SectionCard>
  );
}

const RADIUS = 96;
const HUB = 7;
const STEP = Math.PI / RISK_MAPPING_DATA.length;
const band = arc<number>()
  .innerRadius(RADIUS - 26)
  .outerRadius(RADIUS)
  .padAngle(0.03)
  .startAngle(index => index * STEP - Math.PI / 2)
  .endAngle(index => (index + 1) * STEP - Math.PI / 2);

/** A half circle with six levels, and a needle. */
const Riskometer = ({ level }: { level: number }) => (
  <Svg width={2 * RADIUS} height={RADIUS + HUB}>
    <G x={RADIUS} y={RADIUS}>
      {RISK_MAPPING_DATA.map(({ activeBarColor }, index) => (
        <Path
          key={activeBarColor}
          d={band(index) ?? ''}
          fill={colors[activeBarColor]}
          opacity={index === level ? 1 : 0.45}
        />
      ))}
      <G rotation={((level + 0.5) * STEP * 180) / Math.PI - 90}>
        <Path d={`M-3.5 0L0 ${32 - RADIUS}L3.5 0z`} fill={colors.primaryText} />
      </G>
      <Circle r={HUB} fill={colors.primaryText} />
    </G>
  </Svg>
);
