import { commission_structure_scheme_wise, fireStoreConfigs } from '#/core/constants';
import { replaceLanguageResources, vendorHindi } from '#/core/i18n/i18n';
import { updateFirebaseLog } from '#/core/remoteConfigLog';
import { useStore } from '#/core/store';
import { type AppConfigs, AppFirestoreConfigs } from '#/core/types';
import { readDocument } from '#/platform/documents';

/** The compiler names the flags that lack a default. */
type EachFlag = { [Flag in keyof Required<AppConfigs>]: AppConfigs[Flag] };

/** The defaults for sections of the bank's settings that can't be read. */
const DEFAULTS: AppFirestoreConfigs & { appConfigs: EachFlag } = {
  appConfigs: {
    isKelvaneEnabled: true,
    isPRMEnabled: undefined,
    isZTREnabled: true,
    isNewNTBFlow: true,
    isNestoraWomanEnabled: true,
    isLuminaraModalEnabled: true,
    isInsuranceToShow: true,
    isCapitalGainEnabled: true,
    newSebiCutOffMsg: true,
    isNewTokenExpiryLogic: false,
    euinTextMsgFlag: true,
    euinValidationFlag: true,
    isNomineeChanges_V1: true,
    isScrollOnErrorInNomineeForm_V1: true,
    isLingvoaCUGEnabled: false,
    isMultiLangEnabledForAll: false,
    commission_content: { monthText: 'June 25', clickHerePdfUrl: commission_structure_scheme_wise },
    isMaliciousProceedEnabled: false,
    depositInterestTenures: undefined,
    FCServerStatus: undefined,
  },
  appVersionUpdateConfig: { updateType: 'flexible', iosVersion: '1.0.0', androidVersion: 0 },
  lingvoaCugUsers: [],
};

/**
 * The bank's settings for the app (remote config, feature flags). A section that is missing from the document gets its
 * default. A single missing flag stays undefined.
 */
export const fetchAppFireStoreConfigs = (): Promise<AppFirestoreConfigs> =>
  readDocument(fireStoreConfigs.appFirestoreConfigs).then(
    document => ({ ...DEFAULTS, ...AppFirestoreConfigs(document) }),
    () => DEFAULTS,
  );

/** Saves the settings in the store. A feature that isn't switched on is off. Insurance always shows. */
export function updateFeatureStatus(config: AppFirestoreConfigs) {
  const flags = config.appConfigs ?? {};
  useStore.setState({
    appFirestoreConfigs: config,
    isKelvaneEnabled: flags.isKelvaneEnabled || false,
    isPrmFeatureEnabled: flags.isPRMEnabled || false,
    isZtrFeatureEnabled: flags.isZTREnabled || false,
    isInsuranceToShow: true,
    depositInterestTenures: flags.depositInterestTenures || null,
    isNestoraWomanEnabled: flags.isNestoraWomanEnabled || false,
    isLuminaraModalEnabled: flags.isLuminaraModalEnabled || false,
    isCapitalGainEnabled: flags.isCapitalGainEnabled || false,
    fcServerStatus: flags.FCServerStatus || { isFCDown: false },
  });
  updateFirebaseLog({ key: 'App Config', value: config.appConfigs });
}

/** The start waits for this, but continues if it fails. Returns whether the bank's settings could be read. */
export async function loadRemoteConfig(): Promise<boolean> {
  const config = await fetchAppFireStoreConfigs();
  updateFeatureStatus(config);
  // The vendor's Hindi texts replace the app's own.
  await replaceLanguageResources(vendorHindi);
  return config !== DEFAULTS;
}
