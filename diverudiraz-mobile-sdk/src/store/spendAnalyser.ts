import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { getYAxisData } from '../format/charts';
import type { TransactionSection } from '../format/sections';
import { emptyList, type PagedList } from './pagedList';

export const AnalyzerType = { SPLIT: 'SPLIT', TREND: 'TREND' } as const;

/** Where the customer's money went. Each view has a list of its own: both may ask at the same time. */
export interface SpendAnalyserState {
  /** 0: the split by category, 1: the trend. */
  spendsTabType: number;
  pieChartData: { pieChartListData: { type: string; value: number }[]; totalSpends: number };
  splitTransactions: PagedList<TransactionSection>;
  spendsData?: ReturnType<typeof getYAxisData>;
  trendTransactions: PagedList<TransactionSection>;
}

const initialState: SpendAnalyserState = {
  spendsTabType: 0,
  pieChartData: { pieChartListData: [], totalSpends: 0 },
  splitTransactions: emptyList(),
  trendTransactions: emptyList(),
};

export const spendAnalyserSlice = createSlice({
  name: 'spendAnalyser',
  initialState,
  reducers: {
    setSpendTabType(state, { payload }: PayloadAction<number>) {
      state.spendsTabType = payload;
    },
  },
});

export const { setSpendTabType } = spendAnalyserSlice.actions;
