import { StyleSheet } from 'react-native';
import type { DashboardTmv } from '#/bank/portfolio/types';
import { RedirectingBox } from '#/components/global/notices/RedirectingBox';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { pushOnce } from '#/core/navigation/navigation';
import { useBrokingPage } from '#/features/demat/useBrokingPage';
import { ScrollView } from '#/platform/lists';
import { useWindowSize } from '#/platform/window';
import { HoldingTypeCard } from './HoldingTypeCard';
import { type HoldingTypeItem, holdingTypes } from './holdingTypes';

interface HoldingTypeScrollViewProps {
  dashboardTmv: DashboardTmv;
  isAmountVisible: boolean;
}

/** A card for each kind of product. */
export function HoldingTypeScrollView({ dashboardTmv, isAmountVisible }: HoldingTypeScrollViewProps) {
  const { width } = useWindowSize();
  const { isRedirecting, open } = useBrokingPage('Marketequity');
  const items = holdingTypes(dashboardTmv);
  const half = (width - 2 * spacing.spacing14 - scale(24)) / 2;

  const onPressCard = ({ destination, showStartInvestingBtn }: HoldingTypeItem) => {
    if (destination[0] === 'demat' && showStartInvestingBtn) open();
    else pushOnce(...destination);
  };

  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {items.map(item => (
          <HoldingTypeCard
            key={item.titleKey}
            item={item}
            isAmountVisible={isAmountVisible}
            onPressCard={() => onPressCard(item)}
            width={items.length <= 2 ? half : undefined}
          />
        ))}
      </ScrollView>
      <RedirectingBox isVisible={isRedirecting} isVELTRASecurities />
    </>
  );
}

const styles = StyleSheet.create({
  strip: {
    paddingHorizontal: spacing.spacing14,
    paddingTop: scale(16),
    paddingBottom: scale(20),
    gap: scale(12),
  },
});
