import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { NoDataFound } from '#/components/global/notices/NoDataFound';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import { Text } from '#/components/global/Text';
import { spacing } from '#/components/global/theme/spacing';
import { ScrollView } from '#/platform/lists';
import { useWindowSize } from '#/platform/window';
import { type ProductFilter, useGetInsurerList } from './queries';

interface InsuranceFilterModalProps {
  isVisible: boolean;
  /** Only insurers with products here can be chosen. */
  productFilter: ProductFilter;
  applied?: number;
  /** Called without an id for all insurers. */
  onApply: (insurerId?: number) => void;
  onClose: () => void;
}

/** Limits the products to one insurer. */
export function InsuranceFilterModal({
  isVisible,
  productFilter,
  applied,
  onApply,
  onClose,
}: InsuranceFilterModalProps) {
  const { t } = useTranslation();
  const screenHeight = useWindowSize().height;
  const { data, ...load } = useGetInsurerList(productFilter);
  const [chosen, setChosen] = useState(applied);
  useEffect(() => setChosen(applied), [applied]);
  return (
    <BottomModalWithDualButton
      isVisible={isVisible}
      onClose={onClose}
      handleBackButton={onClose}
      fullWidth
      haveScrollableComp
      showScrollSeparator
      addBottomSpacing
      body={
        <ScrollView
          style={{ width: '100%', maxHeight: screenHeight / 2 }}
          contentContainerStyle={styles.rows}
        >
          <Text accessibilityRole="header" variant="text18SB" color="primaryText">
            {t('insurance.insurer')}
          </Text>
          <QueryGate isSmall queries={[load]} data={data} empty={<NoDataFound />}>
            {insurers =>
              insurers.map(({ id, name }) => (
                <RadioButton
                  key={id}
                  FDJounery
                  label={name}
                  isChecked={id === chosen}
                  onPress={() => setChosen(id === chosen ? undefined : id)}
                />
              ))
            }
          </QueryGate>
        </ScrollView>
      }
      leftButtonLabel={t('insurance.reset')}
      onPressLeftButton={() => {
        setChosen(undefined);
        onApply(undefined);
      }}
      rightButtonLabel={t('insurance.apply')}
      onPressRightButton={() => onApply(chosen)}
    />
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: spacing.pageSpacing },
});
