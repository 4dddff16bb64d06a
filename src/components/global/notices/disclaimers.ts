import { appI18n, type TextKey } from '#/core/i18n/i18n';

const notes = (...keys: TextKey[]) => keys.map((text, index) => ({ key: index + 1, text: appI18n.t(text) }));

/** The short notes on order screens. They follow the app's language. */
export const disclaimers = {
  get sip() {
    return notes('common.sip_info_1', 'common.sip_info_2');
  },
  get lumpsum() {
    return notes('common.lumpsum_info_1');
  },
};
