import { useTranslation } from 'react-i18next';
import { ExpenseRatiomodal } from '#/components/global/sheets/ExpenseRatiomodal';
import { testIds } from '#/components/global/testIds';

const ids = testIds.nomineeKeys;

interface ResidencyInfoSheetProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Explains who counts as a non-resident Indian. */
export function ResidencyInfoSheet({ isVisible, onClose }: ResidencyInfoSheetProps) {
  const { t } = useTranslation();
  return (
    <ExpenseRatiomodal
      isVisibileModalOverlyTitle
      isVisible={isVisible}
      onClose={onClose}
      title={t('auth.what_is_nri_oci_pio')}
      titleKey={ids.nri_oci_pio_title}
      des={t('auth.descrition_of_nri_oci_pio_nfo_modal')}
      descKey={ids.descrition_of_nri_oci_pio_nfo_modal}
      buttonKey={ids.nri_oci_pio_cta_btn}
    />
  );
}
