import type { TFunction } from 'i18next';
import { transactionType } from '#/bank/cart/transactionType';
import type { CartItem } from '#/bank/cart/types';
import type { TextKey } from '#/core/i18n/i18n';
import { isSip } from './items/reviewedItem';

/** Splits a cart into the sections that its review shows. */
export function splitCart<Item extends CartItem>(items: Item[]) {
  const part = (sips: boolean, type: 1 | 2) =>
    items.filter(item => isSip(item) === sips && transactionType(item.transactionTypeId) === type);
  return {
    sipsToStart: part(true, 1),
    sipsToStop: part(true, 2),
    lumpsumsToBuy: part(false, 1),
    lumpsumsToSell: part(false, 2),
  };
}

export type CartSection = keyof ReturnType<typeof splitCart>;

const TITLES: Record<CartSection, [one: TextKey, several: TextKey]> = {
  sipsToStart: ['diy.sip_to_start', 'diy.sips_to_start'],
  sipsToStop: ['diy.sip_to_stop', 'diy.sips_to_stop'],
  lumpsumsToBuy: ['diy.lumpsum_to_buy', 'diy.lumpsums_to_buy'],
  lumpsumsToSell: ['diy.lumpsum_to_sell', 'diy.lumpsums_to_sell'],
};

/** "2 SIPs to Start" */
export function sectionTitle(section: CartSection, count: number, t: TFunction) {
  const [one, several] = TITLES[section];
  return `${count} ${t(count === 1 ? one : several)}`;
}

export const totalAmountOf = (items: { totalAmount?: number }[]) =>
  items.reduce((sum, { totalAmount = 0 }) => sum + totalAmount, 0);
