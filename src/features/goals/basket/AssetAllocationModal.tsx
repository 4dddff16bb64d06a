import { useTranslation } from 'react-i18next';
import { Donut } from '#/components/charts/Donut';
import { Box } from '#/components/global/Box';
import { Separator } from '#/components/global/layout/separators';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { allocationsOf, type Split } from './allocation';
import type { ModelPortfolioBasket } from './proposal';

interface AssetAllocationModalProps {
  pieData: ModelPortfolioBasket[];
  isVisible: boolean;
  onClose: () => void;
}

/** What the proposed schemes are invested in. */
export function AssetAllocationModal({ pieData, isVisible, onClose }: AssetAllocationModalProps) {
  const { t } = useTranslation();
  usePageLoad(isVisible ? analyticsKeys.pages.Review_Investment_Details : undefined);
  const { common, sip, lumpsum } = allocationsOf(pieData);
  return (
    <BottomModalWithSingleButton
      isVisible={isVisible}
      title={t('common.asset_allocation')}
      description={t('common.showing_the_asset')}
      onPress={onClose}
      onClose={onClose}
      body={
        <Box gap={spacing.spacing20} marginTop="spacing20">
          {common && <Pie split={common} />}
          {sip && <Pie title={t('common.for_sip')} split={sip} />}
          {lumpsum && <Pie title={t('common.for_lumpsum')} split={lumpsum} />}
        </Box>
      }
    />
  );
}

const SLICES = [
  { asset: 'equity', label: 'common.equity', color: 'homeIconColor' },
  { asset: 'debt', label: 'common.debt', color: 'lightBlueIcon' },
  { asset: 'gold', label: 'common.gold', color: 'dotYellow' },
] as const;

const SIZE = scale(120);

function Pie({ title, split }: { title?: string; split: Split }) {
  const { t } = useTranslation();
  return (
    <Box>
      {title && (
        <Text variant="text14SB" color="primaryText" marginBottom="spacing8">
          {title}
        </Text>
      )}
      <Box flexDirection="row" alignItems="center" gap={spacing.spacing24}>
        <Box flex={1}>
          {SLICES.map(({ asset, label, color }, index) => (
            <Box key={asset}>
              {index > 0 && <Separator marginVertical="spacing8" />}
              <Box flexDirection="row" alignItems="center" gap={spacing.spacing8}>
                <Box
                  width={scale(10)}
                  height={scale(10)}
                  borderRadius="radius5"
                  style={{ backgroundColor: colors[color] }}
                />
                <Text variant="text14" color="primaryText" flex={1}>
                  {t(label)}
                </Text>
                <Text variant="text14SB" color="primaryText">
                  {`${split[asset]}%`}
                </Text>
              </Box>
            </Box>
          ))}
        </Box>
        <Donut
          width={SIZE}
          height={SIZE}
          innerRadius={scale(28)}
          outerRadius="100%"
          data={SLICES.map(({ asset, color }) => ({
            key: asset,
            value: split[asset],
            svg: { fill: colors[color] },
          }))}
        />
      </Box>
    </Box>
  );
}
