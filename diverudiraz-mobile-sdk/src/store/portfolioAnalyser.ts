import { createSlice } from '@reduxjs/toolkit';

/** One chart and how its request stands. */
export interface ChartState<Data> {
  data?: Data;
  isFetching: boolean;
  hasFailed: boolean;
  /** The latest request. What answers an earlier one is dropped. */
  requestId?: string;
}

export const emptyChart: ChartState<never> = { isFetching: false, hasFailed: false };

export interface PortfolioAnalyserState {
  portfolioTrend: ChartState<{
    xAxisData: string[];
    yAxisData: number[];
    totalMin: number;
    totalMax: number;
  }>;
  marketCap: ChartState<{
    chartData: { key: string; value: number; color?: string }[];
    legendData: { key: string; value: number; color?: string }[];
  }>;
  sectorAllocation: ChartState<{ chartData: { label: string; value: number }[] }>;
}

const initialState: PortfolioAnalyserState = {
  portfolioTrend: emptyChart,
  marketCap: emptyChart,
  sectorAllocation: emptyChart,
};

export const portfolioAnalyserSlice = createSlice({ name: 'portfolioAnalyser', initialState, reducers: {} });
