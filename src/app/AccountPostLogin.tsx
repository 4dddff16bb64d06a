import { fetched } from '#/components/global/fetched';
import { journey } from '#/components/global/journey';
import { OptionContextProvider } from '#/core/masterData/OptionContext';

const Screens = journey<'account_postLogin'>({
  holding_report: fetched(
    async () => (await import('#/features/samples/account/HoldingReport')).HoldingReport,
  ),
  manage_notifications: fetched(
    async () => (await import('#/features/account/notifications/ManageNotifications')).ManageNotifications,
  ),
  settings: fetched(async () => (await import('#/features/account/security/Settings')).Settings),
  help_and_support: fetched(async () => (await import('#/features/help/HelpAndSupport')).HelpAndSupport),
  account_details: fetched(
    async () => (await import('#/features/account/details/AccountDetails')).AccountDetails,
  ),
  something_went_wrong: fetched(
    async () => (await import('#/features/samples/account/emptyStates')).SomethingWentWrong,
  ),
  no_internet: fetched(async () => (await import('#/features/samples/account/emptyStates')).NoInternet),
  no_family: fetched(async () => (await import('#/features/samples/account/emptyStates')).NoFamily),
  my_sip: fetched(async () => (await import('#/features/samples/account/emptyStates')).MySip),
  deposit: fetched(async () => (await import('#/features/account/invitations/Deposit')).Deposit),
  demat: fetched(async () => (await import('#/features/account/invitations/Demat')).Demat),
  registered_devices: fetched(
    async () => (await import('#/features/account/devices/RegisteredDevices')).RegisteredDevices,
  ),
  dematAccountDetails: fetched(
    async () => (await import('#/features/demat/DematAccountDetails')).DematAccountDetails,
  ),
  availableInsurancesList: fetched(
    async () => (await import('#/features/insurance/AvailableInsurancesList')).AvailableInsurancesList,
  ),
});

/** The screens for the customer's account and the app's settings. Callers always name the one that they want. */
export const AccountPostLogin = () => (
  <OptionContextProvider isPatient>
    <Screens />
  </OptionContextProvider>
);
