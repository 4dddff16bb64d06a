import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { AccountAggregatorInformation } from '../accounts/AccountAggregatorInformation';
import { getAccountList, getUniqueAccounts } from '../accounts/accounts';
import { searchPage } from '../accounts/animations';
import { BankItemComponent } from '../accounts/BankItemComponent';
import { CantSeeAllYourAccounts } from '../accounts/CantSeeAllYourAccounts';
import { DeclineSheet } from '../accounts/DeclineSheet';
import { DetailsList } from '../accounts/DetailsList';
import type { AggregatorAccount } from '../accounts/types';
import { useConsentTerms } from '../accounts/useConsentTerms';
import { useEndSeen } from '../accounts/useEndSeen';
import { useLinkedAccounts } from '../accounts/useLinkedAccounts';
import { generateConsentHandles } from '../backend/calls';
import { errorPageFor } from '../backend/fetchService';
import { BottomButtonsComponent } from '../kit/BottomButtonsComponent';
import type { ErrorKind } from '../kit/ErrorPage';
import { Loading } from '../kit/Loading';
import { OnboardingHeader } from '../kit/OnboardingHeader';
import { PoweredBy } from '../kit/PoweredBy';
import { SafeArea } from '../kit/SafeArea';
import { Subheader } from '../kit/Subheader';
import { navigateOnAccountType } from '../navigation/discovery';
import { Navigation } from '../navigation/Navigation';
import routes from '../navigation/routes';
import { useLeave } from '../session/useLeave';
import { useRequests } from '../session/useRequests';
import { Config } from '../settings/config';
import { getTestIdProps, TestID } from '../settings/testIds';
import { maskMobileNumber } from '../settings/wording';
import { useAppContext } from '../state/AppContext';
import { useSdkContext, useTranslations } from '../state/SdkContext';

/** The accounts that the customer has linked before, with the terms on which they can be added. */
export function LinkedAccountScreen() {
  const { user, flow, channelAssetMapping, consentDetails, bankList, ...app } = useAppContext();
  const { commonMisc } = useSdkContext();
  const translate = useTranslations();
  const leave = useLeave();
  const { call } = useRequests();
  const fetchLinkedAccounts = useLinkedAccounts();
  const fetchConsentDetails = useConsentTerms();
  const { isEndSeen, page } = useEndSeen();
  /** Only once there is something to choose. */
  const [accounts, setAccounts] = useState<AggregatorAccount[]>();
  const [errorType, setErrorType] = useState<ErrorKind>();
  const [isDeclining, setIsDeclining] = useState(false);

  const sectionsOf = (found: AggregatorAccount[]) =>
    getAccountList(getUniqueAccounts(found), translate('alreadyLinkedAccounts'), flow, channelAssetMapping);
  const selectedOf = (found: AggregatorAccount[]) => sectionsOf(found)[0].data.filter(one => one.selected);
  const gotoNext = () => navigateOnAccountType(flow, commonMisc);

  const load = useEffectEvent(async () => {
    let { consentHandle } = user;
    if (!consentHandle) {
      const result = await call(generateConsentHandles(user.token, 1, user.signedInUser, flow));
      if (!result.success) return setErrorType(errorPageFor(result));
      consentHandle = result.data.payload.consentHandles?.[0] ?? '';
      app.setConsentHandle(consentHandle);
    }
    const linked = await fetchLinkedAccounts();
    if (!linked || !(await fetchConsentDetails(consentHandle))) return setErrorType('api');
    const found = linked.map(account => ({
      ...account,
      selected: !account.approved,
      entityLogoUri: bankList[account.fipId ?? '']?.images?.icon_square,
    }));
    if (selectedOf(found).length) setAccounts(found);
    else gotoNext();
  });
  useEffect(() => void load(), []);

  const selectedAccounts = selectedOf(accounts ?? []);
  const handleItemPress = ({ linkRefNumber }: AggregatorAccount, selected: boolean) =>
    setAccounts(accounts?.map(one => (one.linkRefNumber === linkRefNumber ? { ...one, selected } : one)));

  const handleApprove = () => {
    if (selectedAccounts.length > Config.limitBankSelectionCount) {
      return app.showToast({ type: 'destructive', message: translate('accountSelectLimit') });
    }
    const params = {
      workflow: 'LINKED_ACCOUNTS_APPROVAL',
      accounts: selectedAccounts,
      description: translate('redirectionTitle'),
    };
    Navigation.navigate(routes.REDIRECT, { params });
  };
  const back = () => {
    app.setFlow('');
    Navigation.resetStack(routes.ACCOUNT_TYPE);
  };

  if (!errorType && !accounts) return <Loading {...searchPage(flow, translate)} />;
  return (
    <SafeArea apiError={errorType !== undefined} errorType={errorType} retry={leave}>
      <OnboardingHeader title={translate('accountDetails')} onBack={back} />
      <ScrollView {...page} {...getTestIdProps(TestID.accountList)}>
        <Subheader
          subtitle={translate('foundAccountLinked', { mobileNumber: maskMobileNumber(user.mobileNumber) })}
        />
        <AccountAggregatorInformation title={translate('accountAggregatorID')} aggregatorID={user.id} />
        {sectionsOf(accounts ?? []).map(({ title, data }) => (
          <Box key={title} paddingTop={16}>
            {title !== '' && (
              <Text font="semibold" style={SECTION}>
                {title}
              </Text>
            )}
            {data.map(account => (
              <BankItemComponent
                key={account.linkRefNumber}
                {...account}
                accType={flow === 'EQUITY' ? account.FIType : account.accType}
                onPress={(_, selected) => handleItemPress(account, selected)}
              />
            ))}
          </Box>
        ))}
        <CantSeeAllYourAccounts flow={flow} mobileNumber={user.mobileNumber} />
        <DetailsList consentData={consentDetails} />
      </ScrollView>
      <PoweredBy />
      <BottomButtonsComponent
        secondaryButtonText={translate('deny')}
        primaryButtonText={translate('approve')}
        showSecondaryButtonBorder
        disableSecondaryButton={!isEndSeen || selectedAccounts.length === 0}
        onSecondaryButtonPress={() => setIsDeclining(true)}
        onPrimaryButtonPress={handleApprove}
      />
      <DeclineSheet
        visible={isDeclining}
        onStay={() => {
          setIsDeclining(false);
          gotoNext();
        }}
        onDecline={() => {
          setIsDeclining(false);
          leave();
        }}
      />
    </SafeArea>
  );
}

const SECTION = { paddingHorizontal: 20, paddingBottom: 12 };
