import { toCome } from './toCome';

export const PieCharts = toCome();
