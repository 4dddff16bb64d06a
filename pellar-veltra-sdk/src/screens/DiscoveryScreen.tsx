import { useEffect, useState } from 'react';
import { LiveRegion } from '#/components/LiveRegion';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { FlatList } from '#/platform/lists';
import { BANK_COLUMNS, BankItem } from '../accounts/BankItem';
import { BankNotices } from '../accounts/BankNotices';
import { SearchBar } from '../accounts/SearchBar';
import { useBankSearch } from '../accounts/useBankSearch';
import { screenEvent } from '../events/events';
import { Message } from '../kit/Message';
import { OnboardingHeader } from '../kit/OnboardingHeader';
import { PoweredBy } from '../kit/PoweredBy';
import { renderIcon } from '../kit/renderIcon';
import { SafeArea } from '../kit/SafeArea';
import { Subheader } from '../kit/Subheader';
import routes, { useScreenParams } from '../navigation/routes';
import { useBackToAccountType } from '../session/useBackToAccountType';
import { useExitSdk } from '../session/useExitSdk';
import { getTestIdProps, TestID } from '../settings/testIds';
import { useAppContext } from '../state/AppContext';
import { useTranslations } from '../state/SdkContext';

/** The banks that can be searched for accounts. */
export function DiscoveryScreen() {
  const { linkedAccounts } = useScreenParams<'pellar_sdk_discoveryScreen'>();
  const { bankList } = useAppContext();
  const { theme, scale } = useSdkTheme();
  const translate = useTranslations();
  const back = useBackToAccountType();
  const exit = useExitSdk();
  const search = useBankSearch(linkedAccounts);
  const [searchText, setSearchText] = useState('');

  useEffect(() => screenEvent(routes.DISCOVERY_SCREEN), []);

  // Phones add a space after an autocompleted word.
  const searchTerm = searchText.trim().toLowerCase();
  const banks = Object.values(bankList).filter(
    ({ fipName, fiTypes = [], enable, images }) =>
      images?.icon_square &&
      fiTypes.includes('DEPOSIT') &&
      enable === 'Y' &&
      fipName.toLowerCase().includes(searchTerm),
  );
  const count = translate('popularBankCount', { count: banks.length });
  return (
    <SafeArea apiError={search.errorType !== undefined} errorType={search.errorType} retry={exit}>
      <OnboardingHeader title={translate('selectBank')} onBack={back} />
      <FlatList
        data={banks}
        keyExtractor={({ fipId }) => fipId}
        numColumns={BANK_COLUMNS}
        contentContainerStyle={{ flexGrow: 1, paddingHorizontal: scale(12) }}
        renderItem={({ item, index }) => (
          <BankItem
            {...item}
            onPress={() => search.handleItemPress(item)}
            testId={`${TestID.bank}_${index}`}
          />
        )}
        ListHeaderComponent={
          <Box paddingHorizontal={8}>
            <Subheader subtitle={translate('chooseBankToShareWithVELTRA')} style={{ paddingHorizontal: 0 }} />
            <SearchBar searchText={searchText} onChangeText={setSearchText} />
            <LiveRegion announcement={count} style={{ marginVertical: 12 }}>
              <Text font="semibold">{count}</Text>
            </LiveRegion>
          </Box>
        }
        ListEmptyComponent={
          <Message
            image={renderIcon(theme.dark, 'SearchBank')}
            title={translate('noBankTitle')}
            description={translate('noBankDescription')}
            buttonLabel=""
          />
        }
        {...getTestIdProps(TestID.bankList)}
      />
      <PoweredBy />
      <BankNotices {...search} />
    </SafeArea>
  );
}
