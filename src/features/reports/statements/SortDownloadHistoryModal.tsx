import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { RadioButton } from '#/components/global/fields/RadioButton';
import DashedLine from '#/components/global/layout/DashedLine';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { testIds } from '#/components/global/testIds';

const ids = testIds.reportsFlow.filterModal;

/** In the order of their numbers, which start at 1. */
const ORDERS = [
  ['reports.download_date_latest_first', ids.download_date_latest_first],
  ['reports.download_date_oldest_first', ids.download_date_oldest_first],
  ['reports.financial_year_latest_year', ids.financial_year_latest_year],
  ['reports.financial_year_oldest_year', ids.financial_year_oldest_year],
] as const;

interface SortDownloadHistoryModalProps {
  isVisible: boolean;
  onApply: (order: number) => void;
  onClose: () => void;
}

export function SortDownloadHistoryModal({ isVisible, onApply, onClose }: SortDownloadHistoryModalProps) {
  const { t } = useTranslation();
  const [marked, setMarked] = useState(1);
  const leave = () => {
    setMarked(1);
    onClose();
  };
  return (
    <BottomModalWithSingleButton
      isVisible={isVisible}
      title={t('dashboard.sort_by')}
      body={ORDERS.map(([label, key], index) => (
        <Box key={key}>
          {index === 2 && <DashedLine />}
          <RadioButton
            isChecked={marked === index + 1}
            label={t(label)}
            radioBtnKey={key}
            onPress={() => setMarked(index + 1)}
          />
        </Box>
      ))}
      buttonLabel={t('reports.apply')}
      buttonKey={ids.apply_download_history_sort_btn}
      onPress={() => onApply(marked)}
      onClose={leave}
      handleBackButton={leave}
    />
  );
}
