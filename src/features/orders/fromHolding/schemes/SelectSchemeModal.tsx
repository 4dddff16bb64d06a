import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet } from 'react-native';
import type { SchemeListItem } from '#/bank/funds/fundRecord';
import type { FolioHolding } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import { DualHorizontalButtons } from '#/components/global/buttons/DualButtons';
import { FilterPill } from '#/components/global/buttons/FilterPill';
import { CustomSearchInput } from '#/components/global/fields/CustomSearchInput';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { PagedList } from '#/components/global/lists/PagedList';
import { NoDataFound } from '#/components/global/notices/NoDataFound';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { BottomSheetModal } from '#/components/global/sheets/BottomSheetModal';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useAnnounceResultCount } from '#/core/hooks/useAnnounceResultCount';
import { useAsyncLock } from '#/core/hooks/useAsyncLock';
import { useDebouncedValue } from '#/core/hooks/useDebouncedValue';
import { ASSETS, type Asset, schemeName, type TargetKind, useTargetSchemes } from './search';

const { cta, pages } = analyticsKeys;
const ids = testIds.switchFlow;
const stp = testIds.stpFlow.stpFlowLandingScreen.stp;
const KEYS = {
  switch: { radio: ids.select_to_scheme_radio_button, cancel: undefined, select: undefined },
  stp: {
    radio: stp.stp_modal_select_scheme_modal_radio_button,
    cancel: stp.stp_modal_select_scheme_modal_cancel,
    select: stp.stp_modal_select_scheme_modal_select,
  },
};

/** The chosen scheme, and the kind of asset that was selected in the sheet. */
export interface SchemeChoice {
  scheme: SchemeListItem;
  asset?: Asset;
}

interface SelectSchemeModalProps {
  kind: TargetKind;
  holding: FolioHolding;
  /** The initial choice. */
  choice?: SchemeChoice;
  isVisible: boolean;
  onClose: () => void;
  /** Loads the details of the scheme. The sheet is disabled meanwhile, and the caller has to hide it. */
  onSelect: (choice: SchemeChoice) => Promise<void>;
  pageNameProp: string;
}

/** The choice of the scheme that a holding is moved to. */
export const SelectSchemeModal = ({ isVisible, onClose, ...pickerProps }: SelectSchemeModalProps) => (
  <BottomSheetModal visible={isVisible} snapPoints={['90%']} onDismiss={onClose}>
    <SchemePicker onClose={onClose} {...pickerProps} />
  </BottomSheetModal>
);

type SchemePickerProps = Omit<SelectSchemeModalProps, 'isVisible'>;

function SchemePicker({ kind, holding, choice, onClose, onSelect, pageNameProp }: SchemePickerProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pageNameProp + pages.Select_To_Scheme);
  const [text, setText] = useState('');
  const keyword = useDebouncedValue(text, 1000);
  const [asset, setAsset] = useState(choice ? choice.asset : 'Equity');
  // The whole record is stored, because another search may not contain it.
  const [scheme, setScheme] = useState(choice?.scheme);
  const { schemes, ...list } = useTargetSchemes(kind, holding, keyword, asset);
  useAnnounceResultCount(keyword, schemes?.length);
  const keys = KEYS[kind];

  const cancel = () => {
    handleClickEvent(cta.Cancel);
    onClose();
  };
  const choose = (item: SchemeListItem) => {
    // The keyboard would cover the buttons.
    Keyboard.dismiss();
    setScheme(item);
  };
  const [select, isBusy] = useAsyncLock(async () => {
    if (!scheme) return;
    handleClickEvent(`Select : ${schemeName(scheme)}`);
    await onSelect({ scheme, asset });
  });
  return (
    <Box flex={1} gap={spacing.spacing16} paddingTop="spacing20" paddingHorizontal="spacing20">
      <CustomSearchInput
        searchText={text}
        handleChange={setText}
        handleClear={() => setText('')}
        placeholder={t('common.search_scheme')}
        hasGlyph
        keys={{
          box: `${ids.select_to_scheme_input}_modal_field_container`,
          text: `${ids.select_to_scheme_input}_modal_field`,
        }}
      />
      <Box flexDirection="row" paddingBottom="spacing12" borderBottomWidth={1} borderColor="cardBorderColor">
        {ASSETS.map(one => (
          <FilterPill
            key={one}
            label={t(`common.${one.toLowerCase() as Lowercase<Asset>}`)}
            isSelected={one === asset}
            onPress={() => setAsset(one === asset ? undefined : one)}
          />
        ))}
      </Box>
      <Box flex={1}>
        <QueryGate queries={[list]} data={schemes} empty={<NoDataFound message />} isSmall>
          {found => (
            <PagedList
              list={list}
              data={found}
              keyExtractor={({ instrumentId }) => String(instrumentId)}
              renderItem={({ item, index }) => (
                <Box style={styles.row} {...testID(`${ids.select_to_scheme_radio_button}_wraper${index}`)}>
                  <Box {...testID(`${ids.select_to_scheme_radio_button}_main_container${index}`)}>
                    <RadioButton
                      fullWidth
                      isChecked={item.instrumentId === scheme?.instrumentId}
                      onPress={() => choose(item)}
                      label={schemeName(item)}
                      radioBtnKey={`${keys.radio}${index}`}
                      valueKey={`select to scheme${index}`}
                      containerStyle={styles.choice}
                    />
                  </Box>
                </Box>
              )}
              // A search only has its first page. The customer has to type more to narrow it down.
              onEndReached={keyword ? undefined : list.fetchMoreData}
            />
          )}
        </QueryGate>
      </Box>
      <DualHorizontalButtons
        leftButtonLabel={t('common.cancel')}
        onPressLeftButton={cancel}
        leftButtonKey={keys.cancel}
        rightButtonLabel={t('common.select')}
        onPressRightButton={select}
        rightButtonDisabled={!scheme}
        rightButtonIsLoading={isBusy}
        rightButtonKey={keys.select}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderColor: colors.cardBorderColor },
  choice: { width: '100%' },
});
