import { type ReactNode, useState } from 'react';
import { Box } from '#/components/packages/Box';
import { BankAccounts } from '../kit/BankAccounts';
import { BottomButtonsVertical } from '../kit/BottomButtonsVertical';
import { SafeArea } from '../kit/SafeArea';
import { useExitSdk } from '../session/useExitSdk';
import { useAppContext } from '../state/AppContext';
import { useTranslations } from '../state/SdkContext';
import { AccountSection, AccountsPage } from './AccountsPage';
import { selectBank, selectedAccountsOf, toggleAccount } from './selectedBank';
import type { DiscoveredBank } from './types';
import { useAddAccounts } from './useAddAccounts';
import { useHasScrolledToEnd } from './useHasScrolledToEnd';

interface Props {
  subtitle: string;
  banks: DiscoveredBank[];
  onAddOthers: () => void;
  /** The sheets that may open above the page. */
  children?: ReactNode;
}

/** The banks that found accounts, one card per bank. The customer adds accounts at one of them. */
export function BankChoice({ subtitle, banks: initialBanks, onAddOthers, children }: Props) {
  const { consentDetails, showToast } = useAppContext();
  const translate = useTranslations();
  const exit = useExitSdk();
  const { addAccounts, apiError } = useAddAccounts();
  const { isEndSeen, scrollProps } = useHasScrolledToEnd();
  const [banks, setBanks] = useState(initialBanks);

  const selectedAccounts = selectedAccountsOf(banks);
  const toggle = (_: string, accRefNumber: string) => {
    const changed = toggleAccount(banks, accRefNumber);
    if (changed) return setBanks(changed);
    showToast({ type: 'destructive', message: translate('accountSelectLimit') });
  };

  const sections = [
    { title: '', data: banks.filter(({ allLinked }) => !allLinked) },
    { title: translate('alreadyLinkedAccounts'), data: banks.filter(({ allLinked }) => allLinked) },
  ];
  return (
    <SafeArea apiError={apiError} retry={exit}>
      <AccountsPage title={translate('consentAccess')} subtitle={subtitle} scrollProps={scrollProps}>
        {sections
          .filter(({ data }) => data.length > 0)
          .map(({ title, data }) => (
            <AccountSection key={title} title={title}>
              <Box paddingHorizontal={20} paddingBottom={16} gap={16}>
                {data.map(bank => (
                  <BankAccounts
                    key={bank.fipId}
                    bank={bank}
                    onPress={({ fipId }) => setBanks(selectBank(banks, fipId))}
                    accountOnPress={toggle}
                  />
                ))}
              </Box>
            </AccountSection>
          ))}
      </AccountsPage>
      <BottomButtonsVertical
        primaryButtonLabel={translate('continue')}
        primaryButtonOnPress={() => addAccounts(selectedAccounts)}
        disablePrimaryButton={!isEndSeen || selectedAccounts.length === 0}
        hint={isEndSeen ? undefined : consentDetails?.heading}
        secondaryButtonLabel={translate('addMoreAccounts')}
        secondaryButtonOnPress={onAddOthers}
      />
      {children}
    </SafeArea>
  );
}
