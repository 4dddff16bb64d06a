import type { TextKey } from '#/core/i18n';

interface AssetType {
  code: string;
  /** English in every language. */
  description: string;
  title: TextKey;
  /** As the analytics call it. */
  id: string;
}

/** By what an account's holdings are filtered. */
export const ASSET_TYPES: AssetType[] = [
  { code: 'EQ', description: 'Equity', title: 'common.stocks', id: 'equity' },
  { code: 'OT', description: 'Others/Bond', title: 'common.bonds', id: 'bonds' },
  { code: 'MF', description: 'Mutual Fund', title: 'common.mutual_funds', id: 'mutual_funds' },
];

export const getAssetTypeDescription = (code?: string) =>
  ASSET_TYPES.find(type => type.code === code)?.description;

/** Who holds an account beside its first holder. */
export const generateHolderString = (second?: string, third?: string) =>
  [second, third].filter(Boolean).join(', ') || '-';
