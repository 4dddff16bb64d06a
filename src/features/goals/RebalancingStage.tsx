import { useTranslation } from 'react-i18next';
import { LabelPill } from '#/components/global/lists/LabelPill';

/** The progress of a goal's rebalancing: its orders are in the cart, or are being processed. */
export function RebalancingStage({ isInCart }: { isInCart: boolean }) {
  const { t } = useTranslation();
  return isInCart ? (
    <LabelPill
      label={t('goal.pending')}
      textVariant="text12M"
      backgroundColor="tagLightBlue"
      textColor="homeIconColor"
    />
  ) : (
    <LabelPill
      label={t('transaction.inProcess')}
      textVariant="text12M"
      backgroundColor="tagLightYellow"
      textColor="yellowBoxColor"
    />
  );
}
