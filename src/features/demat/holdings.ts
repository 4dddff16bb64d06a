import type { TextKey } from '#/core/i18n/i18n';

interface AssetType {
  code: string;
  /** In English, whatever the app's language. */
  description: string;
  title: TextKey;
  /** The name in analytics. */
  id: string;
}

/** The filters for an account's holdings. */
export const ASSET_TYPES: AssetType[] = [
  { code: 'EQ', description: 'Equity', title: 'common.stocks', id: 'equity' },
  { code: 'OT', description: 'Others/Bond', title: 'common.bonds', id: 'bonds' },
  { code: 'MF', description: 'Mutual Fund', title: 'common.mutual_funds', id: 'mutual_funds' },
];

export const getAssetTypeDescription = (code?: string) =>
  ASSET_TYPES.find(type => type.code === code)?.description;

/** The second and third holder of an account. */
export const generateHolderString = (second?: string, third?: string) =>
  [second, third].filter(Boolean).join(', ') || '-';
