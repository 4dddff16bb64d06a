import { useSdkTheme } from '#/components/packages/theme';
import { useSdkContext } from '../SdkContext';
import { type AssetClass, PellarFlow } from '../settings/constants';
import { initConsentAndNavigateToPellar } from './openConsent';

/**
 * Returns a function that starts the consent journey, which links accounts of a class or renews their links. Without a
 * class, the customer chooses.
 */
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
