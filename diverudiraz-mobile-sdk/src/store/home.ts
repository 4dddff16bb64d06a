import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AccountOfLink, BankMetaData, DashboardData } from '../accounts/types';
import { type ApiStatus, InitialApiStatus } from '../settings/constants';

export interface HomeState {
  dashboardData: DashboardData;
  /** Every linked account by each of its links. */
  linkReferenceMap: Record<string, AccountOfLink>;
  /** The links at each bank, by `fipId`. */
  bankCodeMap: Record<string, { fipId: string; linkRefNos: string[] }>;
  bankMetaData: Record<string, BankMetaData>;
  dashboardDataStatus: ApiStatus;
}

const initialState: HomeState = {
  dashboardData: {},
  linkReferenceMap: {},
  bankCodeMap: {},
  bankMetaData: {},
  dashboardDataStatus: InitialApiStatus,
};

export const homeSlice = createSlice({
  name: 'home',
  initialState,
  reducers: {
    setBankMetaData(state, { payload }: PayloadAction<Record<string, BankMetaData>>) {
      state.bankMetaData = payload;
    },
  },
});

export const { setBankMetaData } = homeSlice.actions;
