// Codes and functions for languages that nothing in this repository uses. They stay because others know their names.
import { cacheService, localAuthKeys } from '../cache';
import { replaceLanguageResources, vendorHindi } from '../i18n/i18n';
import { BN_LANG, EN, EN_LANG, GU_LANG, HI, HI_LANG, KN_LANG, TA_LANG, TE_LANG } from '../i18n/language';

export const BN = 'bn';
export const GU = 'gu';
export const KN = 'kn';
export const TA = 'ta';
export const TE = 'te';

/** Hindi, as the vendor and the back-end name it. */
export const HI_LV = 'hi_lv';

export const appLangunages = {
  [EN]: { key: EN, label: EN_LANG },
  [HI]: { key: HI, label: HI_LANG },
  [BN]: { key: BN, label: BN_LANG },
  [GU]: { key: GU, label: GU_LANG },
  [KN]: { key: KN, label: KN_LANG },
  [TA]: { key: TA, label: TA_LANG },
  [TE]: { key: TE, label: TE_LANG },
};

/** Switches to the vendor's Hindi, and stores that choice. */
export async function checkOrUpdateIfResourceUpdatedForCUGUsers() {
  await cacheService.set(localAuthKeys.isResourceUpdatedForLingvoaCUGUsers, true);
  await replaceLanguageResources(vendorHindi);
}
