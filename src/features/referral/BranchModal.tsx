import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { CustomSearchInput } from '#/components/global/fields/CustomSearchInput';
import { Separator } from '#/components/global/layout/separators';
import { NoResultsView } from '#/components/global/notices/NoResultsView';
import { QueryGate, type QueryState } from '#/components/global/notices/QueryGate';
import { BottomSheetModal } from '#/components/global/sheets/BottomSheetModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { trimSpaceContiningString } from '#/components/global/text/strings';
import { spacing } from '#/components/global/theme/spacing';
import { useAnnounceResultCount } from '#/core/hooks/useAnnounceResultCount';
import { matches } from '#/core/validation/checks';
import { FlatList } from '#/platform/lists';

const ids = testIds.bankBranchKeys;

const SEARCH_KEYS = {
  box: ids.bank_branch_search_input_box,
  glyph: ids.bank_branch_search_icon,
  text: ids.bank_branch_search_text_input,
  clear: ids.bank_branch_clear_search_icon,
};

interface BranchModalProps {
  isVisible: boolean;
  title: string;
  titleKey: string;
  placeholder: string;
  load: QueryState;
  /** Undefined while they are loading. */
  names?: string[];
  onChoose: (name: string) => void;
  onClose: () => void;
}

/** A long list of names, and a search in it. */
export function BranchModal({
  isVisible,
  title,
  titleKey,
  placeholder,
  load,
  names,
  onChoose,
  onClose,
}: BranchModalProps) {
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  const found = names?.filter(name => matches(name, search));
  useAnnounceResultCount(search, found?.length);
  const leaveBy = (leave: () => void) => {
    setSearch('');
    leave();
  };
  return (
    <BottomSheetModal visible={isVisible} snapPoints={['90%']} onDismiss={() => leaveBy(onClose)}>
      <Box style={styles.sheet}>
        <Text variant="text18SB" color="primaryText" {...testID(titleKey)}>
          {title}
        </Text>
        <CustomSearchInput
          searchText={search}
          handleChange={text => setSearch(trimSpaceContiningString(text))}
          handleClear={() => setSearch('')}
          placeholder={placeholder}
          hasGlyph
          keys={SEARCH_KEYS}
        />
        <QueryGate
          queries={[load]}
          data={found}
          empty={
            <NoResultsView
              heading={t('common.no_results_found')}
              subHeading={t('common.please_check_your_spelling')}
              containerStyle={styles.nothing}
            />
          }
        >
          {shown => (
            <FlatList
              data={shown}
              keyExtractor={(name, index) => `${name} ${index}`}
              renderItem={({ item, index }) => (
                <TouchableOpacity
                  accessibilityRole="button"
                  onPress={() => leaveBy(() => onChoose(item))}
                  {...testID(ids.bank_branch_search_item_select_btn + index)}
                >
                  <Text
                    variant="text14M"
                    color="primaryText"
                    style={styles.name}
                    {...testID(ids.bank_branch_search_item_select_btn_text + index)}
                  >
                    {item}
                  </Text>
                  <Separator marginVertical="spacing0" />
                </TouchableOpacity>
              )}
            />
          )}
        </QueryGate>
      </Box>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    gap: spacing.spacing16,
    paddingHorizontal: spacing.pageSpacing,
    paddingTop: spacing.spacing24,
  },
  nothing: { marginTop: spacing.spacing40 },
  name: { paddingVertical: spacing.spacing14 },
});
