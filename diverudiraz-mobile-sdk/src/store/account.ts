import { createSlice } from '@reduxjs/toolkit';
import type { TransactionSection } from '../format/sections';
import { emptyList, type PagedList } from './pagedList';

/** The transactions of the customer's bank accounts. */
export interface AccountState {
  transactions: PagedList<TransactionSection>;
  /** What went out and came in during the whole period; `debit` is negative. */
  header?: { debit: number; credit: number };
  /** The accounts that they are of. */
  linkRefNos: string[];
  /** The sheet that tells of late data may still be shown. */
  showBankInformativeModal: boolean;
  /** Accounts whose late data the customer has been told of. */
  bankAccountVisited: string[];
}

const initialState: AccountState = {
  transactions: emptyList(),
  linkRefNos: [],
  showBankInformativeModal: true,
  bankAccountVisited: [],
};

export const accountSlice = createSlice({
  name: 'account',
  initialState,
  reducers: {
    /** The transactions go; what the customer has been told of stays. */
    resetAccountsData: ({ showBankInformativeModal, bankAccountVisited }) => ({
      ...initialState,
      showBankInformativeModal,
      bankAccountVisited,
    }),
  },
});

export const { resetAccountsData } = accountSlice.actions;
