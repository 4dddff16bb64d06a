import { useState } from 'react';
import { BottomButtonsComponent } from '../kit/BottomButtonsComponent';
import { useExitSdk } from '../session/useExitSdk';
import { Config } from '../settings/config';
import { useAppContext } from '../state/AppContext';
import { useTranslations } from '../state/SdkContext';
import { AccountSection, AccountsPage } from './AccountsPage';
import { getAccountList } from './accounts';
import { BankItemComponent } from './BankItemComponent';
import { DeclineSheet } from './DeclineSheet';
import type { AggregatorAccount } from './types';
import { useHasScrolledToEnd } from './useHasScrolledToEnd';

interface Props {
  title?: string;
  subtitle: string;
  /** The accounts that were found, with their initial selection. */
  accounts: AggregatorAccount[];
  /** The key of the text on the button that agrees. */
  confirmText: 'approve' | 'confirm';
  onConfirm: (selected: AggregatorAccount[]) => void;
  /** Called if the customer would rather add other accounts. */
  onAddOthers: () => void;
}

/** Accounts to select, with buttons that accept or decline the terms. */
export function AccountChoice({
  accounts: initialAccounts,
  confirmText,
  onConfirm,
  onAddOthers,
  ...titles
}: Props) {
  const { flow, channelAssetMapping, consentDetails, showToast } = useAppContext();
  const translate = useTranslations();
  const exit = useExitSdk();
  const { isEndSeen, scrollProps } = useHasScrolledToEnd();
  const [accounts, setAccounts] = useState(initialAccounts);
  const [isDeclining, setIsDeclining] = useState(false);

  const sections = getAccountList(accounts, translate('alreadyLinkedAccounts'), flow, channelAssetMapping);
  const selected = sections[0].data.filter(one => one.selected);
  const select = (account: AggregatorAccount, isSelected: boolean) =>
    setAccounts(accounts.map(one => (one === account ? { ...one, selected: isSelected } : one)));

  const confirm = () => {
    if (selected.length <= Config.limitBankSelectionCount) return onConfirm(selected);
    showToast({ type: 'destructive', message: translate('accountSelectLimit') });
  };

  return (
    <>
      <AccountsPage {...titles} scrollProps={scrollProps}>
        {sections.map(({ title, data }) => (
          <AccountSection key={title} title={title}>
            {data.map(account => (
              <BankItemComponent
                key={account.linkRefNumber || account.accRefNumber}
                {...account}
                accType={flow === 'EQUITY' ? account.FIType : account.accType}
                onPress={(_, isSelected) => select(account, isSelected)}
              />
            ))}
          </AccountSection>
        ))}
      </AccountsPage>
      <BottomButtonsComponent
        secondaryButtonText={translate('deny')}
        primaryButtonText={translate(confirmText)}
        showSecondaryButtonBorder
        disableSecondaryButton={!isEndSeen || selected.length === 0}
        hint={isEndSeen ? undefined : consentDetails?.heading}
        onSecondaryButtonPress={() => setIsDeclining(true)}
        onPrimaryButtonPress={confirm}
      />
      <DeclineSheet
        visible={isDeclining}
        onStay={() => {
          setIsDeclining(false);
          onAddOthers();
        }}
        onDecline={() => {
          setIsDeclining(false);
          exit();
        }}
      />
    </>
  );
}
