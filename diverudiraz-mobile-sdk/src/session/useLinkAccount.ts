import { useSdkTheme } from '#/components/packages/theme';
import { useSdkContext } from '../SdkContext';
import { type AssetClass, PellarFlow } from '../settings/constants';
import { initConsentAndNavigateToPellar } from './openConsent';

/** Starts the consent journey that adds accounts of a class, or links them again. Without one the customer chooses. */
export function useLinkAccount() {
  const { theme } = useSdkTheme();
  const { userContext } = useSdkContext();
  return (type?: AssetClass) =>
    initConsentAndNavigateToPellar({
      theme,
      signedInUser: userContext.mobileNumber !== '',
      flow: type && (type === 'DEPOSIT' ? PellarFlow.CASA : PellarFlow.EQUITY),
    });
}
