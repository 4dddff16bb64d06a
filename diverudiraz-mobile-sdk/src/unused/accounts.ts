// Checks of accounts that nothing in this repository uses. They stay because others know their names.
import { now } from '#/core/clock';
import { AssetTypes } from '../settings/constants';
import { getState } from '../store/state';

const DAY = 24 * 60 * 60 * 1000;

/** Whether to show the change in per cent: only for shares, and only if the content settings enable it. */
export const showPercentageChange = (type?: string) =>
  type === AssetTypes.EQUITIES && Boolean(getState().app.cmsCommonMisc.features?.showDematPercentageChange);

/** Whether a link that was made at this time, in milliseconds, is older than three days. */
export const checkLinkExpiry = (time: number) => now() - time > 3 * DAY;

/** Whether a kind of account is a recurring deposit. */
export const isSubAssetTypeRD = (type?: string) => type === 'RD';
