/*
 * Shows up to two allocation cards, by product and by asset, and one info sheet that they share.
 * Both data sets are first turned into shares, and an empty result leaves out its card. Pressing
 * an info icon stores the title of that card and opens the sheet, which picks its description by
 * comparing that title with the translated one for assets.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { rowsBy } from '#/bank/portfolio/queries';
import type { AggregatedHoldingsResponse } from '#/bank/portfolio/types';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { AllocationCard, type AllocationCardProps, type AllocationKind } from './AllocationCard';
import { assetShares, productShares, type Weighted } from './shares';

/**
 * The inherited properties go to the asset card only; the product card has a fixed look.
 */
interface InvestmentDetailProps
  extends Pick<
    AllocationCardProps,
    'subTitle' | 'titleColor' | 'showOneLabelInRow' | 'customStyle' | 'chartColors'
  > {
  /** If it is missing, only the assets are shown. */
  productAssetChartData?: AggregatedHoldingsResponse;
  overallAssetDistributionfromCategory?: Weighted[];
  /** For the card with the assets, like the properties below. */
  title?: string;
  imageIcon?: AllocationKind;
  /**
   * If false, the asset card gets no handler and so shows no icon. The product card keeps its own.
   */
  isInfoIconRequired?: boolean;
}

/** The customer's money by product and by asset. A card without data is left out. */
export function InvestmentDetail({
  productAssetChartData,
  overallAssetDistributionfromCategory,
  title,
  imageIcon = 'asset',
  isInfoIconRequired = true,
  customStyle = { marginVertical: spacing.spacing10 },
  ...card
}: InvestmentDetailProps) {
  const { t } = useTranslation();
  // Kept apart from the open flag, so the title and description don't change while the sheet
  // closes.
  const [infoTitle, setInfoTitle] = useState('');
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  const { handleClickEvent } = useHandleAdobeEvents(analyticsKeys.pages.Dashboard_Overview);
  // Computed before rendering, because the cards depend on the number of shares, not on whether
  // the raw data is there.
  const products = productShares(rowsBy('product', productAssetChartData), t);
  const assets = assetShares(overallAssetDistributionfromCategory, t);

  // The title comes from the pressed card, so one handler is enough for both.
  const openInfo = (cardTitle: string) => {
    handleClickEvent(analyticsKeys.cta.Info);
    setInfoTitle(cardTitle);
    setIsInfoOpen(true);
  };
  // Handles the button as well as the sheet's own closing, and both report the same click.
  const close = () => {
    handleClickEvent(analyticsKeys.cta.Okay);
    setIsInfoOpen(false);
  };

  return (
    <>
      {products.length > 0 && (
        <AllocationCard
          icon="product"
          title={t('common.product_allocation')}
          data={products}
          onInfoIconPress={openInfo}
          customStyle={{ marginVertical: spacing.spacing10 }}
        />
      )}
      {assets.length > 0 && (
        <AllocationCard
          {...card}
          icon={imageIcon}
          title={title ?? t('common.asset_allocation')}
          data={assets}
          onInfoIconPress={isInfoIconRequired ? openInfo : undefined}
          customStyle={customStyle}
        />
      )}
      <BottomModalWithSingleButton
        isVisible={isInfoOpen}
        title={infoTitle}
        description={t(
          infoTitle === t('common.asset_allocation')
            ? 'goal.asset_allocation_dess'
            : 'goal.product_allocation_desc',
        )}
        onPress={close}
        onClose={close}
      />
    </>
  );
}
