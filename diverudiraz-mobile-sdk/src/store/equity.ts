import { createSlice } from '@reduxjs/toolkit';
import { needed, number, type Read, record, text } from '#/core/records';
import type { Transaction, TransactionSection } from '../format/sections';
import { emptyList, type PagedList } from './pagedList';

export const EquityHolding = record({
  isin: needed(text),
  issuerName: text,
  units: number,
  marketPrice: number,
  growth: record({ amount: number, percentage: number }),
  currentValue: number,
});
export type EquityHolding = Read<typeof EquityHolding>;

export interface EquityTransaction extends Transaction {
  isin?: string;
  isinDescription?: string;
  units?: number;
  /** "sell" in any letter case; anything else is a purchase. */
  type?: string;
}

/** The customer's demat accounts. */
export interface EquityState {
  holdings: PagedList<EquityHolding>;
  /** Of the whole account, whatever is filtered. */
  header: { totalValue?: number; recordUpdatedDate?: string };
  /** Who holds it: texts by their names. */
  accountDetails?: Record<string, string>;
  sectorData: { value: string; key: string }[];
  /** Of all stocks, and of the one that is looked at. */
  transactions: PagedList<TransactionSection<EquityTransaction>>;
  isinTransactions: PagedList<TransactionSection<EquityTransaction>>;
  /** `content`: the address of the issuer's logo. */
  isinDetails: Record<string, { content?: string }>;
  /** 0: the holdings. */
  portfolioTab: number;
  /** The sheet that tells of late data may still be shown. */
  showHoldingsInformativeModal: boolean;
  /** Accounts whose late data the customer has been told of. */
  holdingsAccountVisited: string[];
  transactionsAccountVisited: string[];
}

const initialState: EquityState = {
  holdings: emptyList(),
  header: {},
  sectorData: [],
  transactions: emptyList(),
  isinTransactions: emptyList(),
  isinDetails: {},
  portfolioTab: 0,
  showHoldingsInformativeModal: true,
  holdingsAccountVisited: [],
  transactionsAccountVisited: [],
};

export const equitySlice = createSlice({ name: ' equity', initialState, reducers: {} });
