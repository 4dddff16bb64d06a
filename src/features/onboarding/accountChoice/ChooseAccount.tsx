import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Text } from '#/components/global/Text';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useBankChange } from '#/core/hooks/useBankCall';
import { goHome, pushOnce, useOnNavigationFocus } from '#/core/navigation/navigation';
import { useSameVisitCheck } from '#/core/navigation/useSameVisitCheck';
import { refreshUser } from '#/core/session/customer';
import { useStore } from '#/core/store';
import { accountIdNotFound, currentAccountId, getAccountID } from '#/core/user/account';
import { NoDataIcon } from '#/icons';
import { AuthHeader } from '../AuthHeader';
import { handleRefusal } from '../handleRefusal';
import { StepFailed } from '../shared/StepFailed';
import { StepLoader } from '../shared/StepLoader';
import { type AccountTypeDetail, fetchBankAccounts, updateBankAccount } from './api';
import { HolderDetail } from './HolderDetail';

const { pages, channel, cta } = analyticsKeys;

/** The customer may only have got an account since the identity check. */
async function investmentAccountId() {
  const accountId = currentAccountId();
  return accountId === accountIdNotFound ? getAccountID(await refreshUser()) : accountId;
}

/** Asks which savings account pays for investments, if there is a choice. */
export function ChooseAccount() {
  const { t } = useTranslation();
  const { handleClickEvent } = usePageLoad(pages.SelectBankAccount, channel.Onboarding);
  /** Undefined while they are loading, null if that has failed. */
  const [accounts, setAccounts] = useState<AccountTypeDetail[] | null>();
  const [selected, setSelected] = useState<AccountTypeDetail>();
  const sameVisitCheck = useSameVisitCheck();
  const hasProceeded = useRef(false);

  const proceed = ({ accountNumber }: AccountTypeDetail) => {
    hasProceeded.current = true;
    useStore.getState().setAccountNumber(accountNumber);
    pushOnce('auth', { screen: 'etb_redirection', params: { stepperCount: 1, accountNumber } });
  };
  const load = async () => {
    const isSameVisit = sameVisitCheck();
    setAccounts(undefined);
    const list = await investmentAccountId()
      .then(fetchBankAccounts)
      .catch(() => null);
    // A customer who has come back has started another load.
    if (!isSameVisit()) return;
    if (list?.length === 1) {
      // There is nothing to choose, but the bank still needs the choice, even for a default account. The account only
      // shows if the bank doesn't accept it at once.
      setSelected(list[0]);
      await save(list[0]);
    } else {
      const defaultAccount = list?.find(({ isDefault }) => isDefault);
      // The default account is used without asking or saving. If the bank doesn't accept that, it sends the customer
      // back here to choose.
      if (defaultAccount && !hasProceeded.current) return proceed(defaultAccount);
      // An inactive account isn't offered, so it mustn't be selected.
      setSelected(defaultAccount?.isActive ? defaultAccount : undefined);
    }
    setAccounts(list);
  };
  const [save, isSaving] = useBankChange(async (account: AccountTypeDetail) => {
    await updateBankAccount(await investmentAccountId(), account);
    return () => proceed(account);
  }, handleRefusal);
  useOnNavigationFocus(() => void load());

  const header = <AuthHeader showProgress progressInPercent={60} disabled={isSaving} onBack={goHome} />;
  if (accounts === undefined) return <StepLoader />;
  if (accounts === null) {
    return (
      <ScreenFrame header={header}>
        <StepFailed onRetry={load} onLater={goHome} />
      </ScreenFrame>
    );
  }
  // A single account is shown in any state, since it couldn't be chosen automatically.
  const offered = accounts.length > 1 ? accounts.filter(({ isActive }) => isActive) : accounts;
  if (!offered.length) {
    return (
      <ScreenFrame header={header}>
        <Box alignItems="center" marginTop="spacing40" gap={24}>
          <NoDataIcon />
          <Text variant="text14" color="greyText" textAlign="center">
            {t('auth.we_are_unable_to_found_acc')}
          </Text>
        </Box>
      </ScreenFrame>
    );
  }
  const confirm = () => {
    handleClickEvent(cta.Confirm);
    if (selected) save(selected);
  };
  return (
    <ScreenFrame
      header={header}
      // Otherwise another account could be selected while this one is being saved.
      isBusy={isSaving}
      footer={
        <Button
          size="large"
          label={t('common.confirm')}
          disabled={!selected}
          isLoading={isSaving}
          onPress={confirm}
        />
      }
    >
      <Text accessibilityRole="header" variant="text20SB" color="primaryText">
        {t('auth.hey')} {accounts[0].accountName}
      </Text>
      <Text variant="text16" color="greyText" marginTop="spacing8">
        {t('auth.choose_bank_account_to_fund')} {t('auth.your_investments')}
      </Text>
      <HolderDetail accountTypeDetails={offered} selectedId={selected?.id} onSelectValue={setSelected} />
    </ScreenFrame>
  );
}
