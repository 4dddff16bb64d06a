import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { CustomSearchInput } from '#/components/global/fields/CustomSearchInput';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { matches } from '#/core/validation/checks';
import { FlatList } from '#/platform/lists';
import { type Country, countryCodes } from './countryCodes';

interface CountryCodePickerModalProps {
  isShow: boolean;
  closeCountryCodeModal: () => void;
  selectedCountry: Country;
  toggleSelected: (country: Country) => void;
}

/** The country codes for the sign-up. Nothing opens this sheet, since only Indian numbers can sign up. */
export const CountryCodePickerModal = ({
  isShow,
  closeCountryCodeModal,
  selectedCountry,
  toggleSelected,
}: CountryCodePickerModalProps) => (
  <SwipeableModal
    halfHeight
    isVisible={isShow}
    onBackdropPress={closeCountryCodeModal}
    onSwipeComplete={closeCountryCodeModal}
  >
    <Countries
      chosen={selectedCountry}
      onPick={country => {
        toggleSelected(country);
        closeCountryCodeModal();
      }}
    />
  </SwipeableModal>
);

function Countries({ chosen, onPick }: { chosen: Country; onPick: (country: Country) => void }) {
  const [search, setSearch] = useState('');
  return (
    <>
      <CustomSearchInput
        placeholder="Country"
        searchText={search}
        handleChange={setSearch}
        handleClear={() => setSearch('')}
      />
      <FlatList
        data={countryCodes.filter(({ name }) => matches(name.en, search))}
        keyExtractor={({ code }) => code}
        renderItem={({ item }) => (
          <CountryItem country={item} isChosen={item.code === chosen.code} onPress={() => onPick(item)} />
        )}
      />
    </>
  );
}

interface CountryItemProps {
  country: Country;
  isChosen: boolean;
  onPress: () => void;
}

function CountryItem({ country, isChosen, onPress }: CountryItemProps) {
  const text = { variant: isChosen ? 'text14SB' : 'text14', color: 'primaryText' } as const;
  return (
    <TouchableOpacity accessibilityRole="radio" aria-checked={isChosen} onPress={onPress} style={styles.row}>
      <RadioButton isChecked={isChosen} />
      <Text {...text}>{country.flag}</Text>
      <Box width={scale(48)}>
        <Text {...text}>{country.dial_code}</Text>
      </Box>
      <Text {...text} flex={1}>
        {country.name.en}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing12,
    paddingVertical: spacing.spacing12,
    borderBottomWidth: 1,
    borderBottomColor: colors.separatorColor,
  },
});
