import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { type FolioKey, isSameFolio } from '#/bank/portfolio/folios';
import { sourceNameOf } from '#/bank/portfolio/sources';
import type { FolioHolding } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import { DualHorizontalButtons } from '#/components/global/buttons/DualButtons';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { Separator } from '#/components/global/layout/separators';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import { spacing } from '#/components/global/theme/spacing';
import { ScrollView } from '#/platform/lists';

const ids = testIds.dashboardFlow.holdingTab;

/** The first row isn't a folio. It means all of them, or a new one. */
const FIRST_ROW = { all: 'fund_details.all_folios', newFolio: 'diy.create_new_folio' } as const;

type FolioRow = FolioKey & Pick<FolioHolding, 'serviceProviderAccountIsHeldAway' | 'brokerType'>;

interface SelectFolioModalProps<Folio> {
  /** "all" to choose which folio to look at, "newFolio" to choose one for an order. */
  type: keyof typeof FIRST_ROW;
  folios: Folio[];
  /** The selected row when the sheet opens for an order. Undefined means a new folio. */
  selected?: Folio;
  isVisible: boolean;
  onClose: () => void;
  /** Called without a folio for the first row. */
  onApply: (folio?: Folio) => void;
}

/** The choice of one of a scheme's folios. It takes effect when it is applied. */
export function SelectFolioModal<Folio extends FolioRow>({
  type,
  folios,
  selected,
  isVisible,
  onClose,
  onApply,
}: SelectFolioModalProps<Folio>) {
  const { t } = useTranslation();
  const [choice, setChoice] = useState<Folio>();
  // The list may be reloaded while the sheet is open. A folio that is gone can't be chosen any more.
  const chosen = folios.find(folio => isSameFolio(folio, choice));
  const [wasVisible, setWasVisible] = useState(false);
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    if (isVisible && type === 'newFolio') setChoice(selected);
  }
  const labelOf = (folio?: Folio) => {
    if (!folio) return t(FIRST_ROW[type]);
    const { serviceProviderAccountNumber: number = '', serviceProviderAccountIsHeldAway, brokerType } = folio;
    return serviceProviderAccountIsHeldAway ? `${number} - ${t(sourceNameOf(brokerType))}` : number;
  };
  return (
    <SwipeableModal
      isVisible={isVisible}
      isVisibileModalOverlyTitle
      haveScrollableComp
      swipeDirection="down"
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
      handleBackButton={onClose}
    >
      <Text accessibilityRole="header" variant="text18SB" color="primaryText" marginBottom="spacing12">
        {t('fund_details.select_folio')}
      </Text>
      <ScrollView accessibilityRole="radiogroup" style={styles.folios}>
        {[undefined, ...folios].map((folio, index) => (
          <Box key={index}>
            <RadioButton
              label={labelOf(folio)}
              isChecked={folio === chosen}
              onPress={() => setChoice(folio)}
              radioBtnKey={`${ids.dashboard_flow_holding_tab_folio_radio_button}${index}`}
              valueKey={`${ids.dashboard_flow_holding_tab_folio_radio_button_label}${index}`}
            />
            <Separator marginVertical="spacing0" />
          </Box>
        ))}
      </ScrollView>
      <DualHorizontalButtons
        leftButtonLabel={t('common.cancel')}
        onPressLeftButton={onClose}
        rightButtonLabel={t('common.apply')}
        onPressRightButton={() => onApply(chosen)}
      />
    </SwipeableModal>
  );
}

const styles = StyleSheet.create({
  // If there are many folios, the rows scroll, and the buttons stay visible.
  folios: { flexGrow: 0, flexShrink: 1, marginBottom: spacing.spacing20 },
});
