import { useTranslation } from 'react-i18next';
import { SimpleDataTable } from '#/components/global/lists/SimpleDataTable';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';

const ROW = { tenor: '12-23', atMaturity: '5.90%', monthly: '5.75%', quarterly: '5.77%' };

interface FDInterestRateModalProps {
  isVisible: boolean;
  onClose: () => void;
  modalHeading: string;
}

/** The interest rates for deposits, by tenure. The figures are examples: the bank's own rates are on its website. */
export function FDInterestRateModal({ isVisible, onClose, modalHeading }: FDInterestRateModalProps) {
  const { t } = useTranslation();
  return (
    <SwipeableModal isVisible={isVisible} onBackdropPress={onClose} onSwipeComplete={onClose}>
      <Text
        variant="text18Bold"
        color="primaryText"
        marginBottom="spacing16"
        {...testID(testIds.fdFlow.fd_interest_rate)}
      >
        {modalHeading}
      </Text>
      <SimpleDataTable
        data={[ROW, ROW, ROW, ROW]}
        columnWidth={{ tenor: '31%', atMaturity: '23%', monthly: '23%', quarterly: '23%' }}
        headerFormatters={{
          tenor: t('fd.tenor_months'),
          atMaturity: t('fd.at_maturity'),
          monthly: t('fd.monthly'),
          quarterly: t('fd.quarterly'),
        }}
      />
    </SwipeableModal>
  );
}
