import { useTranslation } from 'react-i18next';
import { LabelPill } from '#/components/global/lists/LabelPill';

/** How far the rebalancing of a goal has come: its orders wait in the cart, or are under way. */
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
