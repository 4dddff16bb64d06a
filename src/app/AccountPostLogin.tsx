import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { lazyComponent } from '#/components/global/lazyComponent';
import { OptionContextProvider } from '#/core/masterData/OptionContext';

const Screens = createJourneyNavigator<'account_postLogin'>({
  holding_report: lazyComponent(
    async () => (await import('#/features/samples/account/HoldingReport')).HoldingReport,
  ),
  manage_notifications: lazyComponent(
    async () => (await import('#/features/account/notifications/ManageNotifications')).ManageNotifications,
  ),
  settings: lazyComponent(async () => (await import('#/features/account/security/Settings')).Settings),
  help_and_support: lazyComponent(
    async () => (await import('#/features/help/HelpAndSupport')).HelpAndSupport,
  ),
  account_details: lazyComponent(
    async () => (await import('#/features/account/details/AccountDetails')).AccountDetails,
  ),
  something_went_wrong: lazyComponent(
    async () => (await import('#/features/samples/account/emptyStates')).SomethingWentWrong,
  ),
  no_internet: lazyComponent(async () => (await import('#/features/samples/account/emptyStates')).NoInternet),
  no_family: lazyComponent(async () => (await import('#/features/samples/account/emptyStates')).NoFamily),
  my_sip: lazyComponent(async () => (await import('#/features/samples/account/emptyStates')).MySip),
  deposit: lazyComponent(async () => (await import('#/features/account/invitations/Deposit')).Deposit),
  demat: lazyComponent(async () => (await import('#/features/account/invitations/Demat')).Demat),
  registered_devices: lazyComponent(
    async () => (await import('#/features/account/devices/RegisteredDevices')).RegisteredDevices,
  ),
  dematAccountDetails: lazyComponent(
    async () => (await import('#/features/demat/DematAccountDetails')).DematAccountDetails,
  ),
  availableInsurancesList: lazyComponent(
    async () => (await import('#/features/insurance/AvailableInsurancesList')).AvailableInsurancesList,
  ),
});

/** The screens for the customer's account and the app's settings. Callers always name the one that they want. */
export const AccountPostLogin = () => (
  <OptionContextProvider isLazy>
    <Screens />
  </OptionContextProvider>
);
