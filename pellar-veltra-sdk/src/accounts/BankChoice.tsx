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
  onOthers: () => void;
  /** The sheets that may open above the page. */
  children?: ReactNode;
}

/** The banks that found accounts, one card per bank. The customer adds accounts at one of them. */
export function BankChoice({ subtitle, banks: found, onOthers, children }: Props) {
  const { consentDetails, showToast } = useAppContext();
  const translate = useTranslations();
  const leave = useExitSdk();
  const { add, apiError } = useAddAccounts();
  const { isEndSeen, scrollProps } = useHasScrolledToEnd();
  const [banks, setBanks] = useState(found);

  const picked = selectedAccountsOf(banks);
  const pick = (_: string, accRefNumber: string) => {
    const changed = toggleAccount(banks, accRefNumber);
    if (changed) return setBanks(changed);
    showToast({ type: 'destructive', message: translate('accountSelectLimit') });
  };

  const sections = [
    { title: '', data: banks.filter(({ allLinked }) => !allLinked) },
    { title: translate('alreadyLinkedAccounts'), data: banks.filter(({ allLinked }) => allLinked) },
  ];
  return (
    <SafeArea apiError={apiError} retry={leave}>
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
                    accountOnPress={pick}
                  />
                ))}
              </Box>
            </AccountSection>
          ))}
      </AccountsPage>
      <BottomButtonsVertical
        primaryButtonLabel={translate('continue')}
        primaryButtonOnPress={() => add(picked)}
        disablePrimaryButton={!isEndSeen || picked.length === 0}
        hint={isEndSeen ? undefined : consentDetails?.heading}
        secondaryButtonLabel={translate('addMoreAccounts')}
        secondaryButtonOnPress={onOthers}
      />
      {children}
    </SafeArea>
  );
}
