import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { InfoIcon } from '#/components/global/buttons/InfoIcon';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { DematModalSvg } from '#/icons';

/** The header of the demat pages. Its icon explains whose holdings are shown. */
export function DematHeader({ title }: { title: string }) {
  const { t } = useTranslation();
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  const text = t('common.your_demat_holdings_with_veltra_bank_only');
  return (
    <>
      <PageHeader
        title={title}
        suffix={<InfoIcon accessibilityLabel={t('common.know_more')} />}
        onPressSuffix={() => setIsInfoOpen(true)}
      />
      <BottomModalWithSingleButton
        isVisible={isInfoOpen}
        headerIcon={<DematModalSvg />}
        title={text}
        onPress={() => setIsInfoOpen(false)}
      />
    </>
  );
}
