import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Separator } from '#/components/global/blanks';
import { DualHorizontalButtons } from '#/components/global/buttons/DualButtons';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import type { FolioHolding } from '#/features/reporting/types';
import { sourceNameOf } from './sources';

const ids = testIds.dashboardFlow.holdingTab;

interface SelectFolioModalProps {
  folios: FolioHolding[];
  isVisible: boolean;
  onClose: () => void;
  /** Without a folio: all of them together. */
  onApply: (folio?: FolioHolding) => void;
}

/** Which folio of a scheme shows. Nothing changes until it is applied. */
export function SelectFolioModal({ folios, isVisible, onClose, onApply }: SelectFolioModalProps) {
  const { t } = useTranslation();
  const [marked, setMarked] = useState(0);
  const labels = folios.map(folio =>
    folio.serviceProviderAccountIsHeldAway
      ? `${folio.serviceProviderAccountNumber} - ${t(sourceNameOf(folio.brokerType))}`
      : (folio.serviceProviderAccountNumber ?? ''),
  );
  return (
    <SwipeableModal
      isVisible={isVisible}
      isVisibileModalOverlyTitle
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
      handleBackButton={onClose}
    >
      <Text variant="text18SB" color="primaryText" marginBottom="spacing12">
        {t('fund_details.select_folio')}
      </Text>
      <Box accessibilityRole="radiogroup" marginBottom="spacing20">
        {[t('fund_details.all_folios'), ...labels].map((label, place) => (
          <Box key={place}>
            <RadioButton
              label={label}
              isChecked={place === marked}
              onPress={() => setMarked(place)}
              valueKey={`${ids.dashboard_flow_holding_tab_folio_radio_button_label}${place}`}
            />
            <Separator marginVertical="spacing0" />
          </Box>
        ))}
      </Box>
      <DualHorizontalButtons
        leftButtonLabel={t('common.cancel')}
        onPressLeftButton={onClose}
        rightButtonLabel={t('common.apply')}
        onPressRightButton={() => onApply(folios[marked - 1])}
      />
    </SwipeableModal>
  );
}
