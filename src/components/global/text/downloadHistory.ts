import { type DateValue, dateDiffirence } from '#/core/dates/dates';

interface Download {
  downloadedDateTime?: DateValue;
  financialStartYear?: DateValue;
}

/** The sort orders of the downloaded reports, by the option's number. */
const ORDERS: Record<string, { by: keyof Download; latestFirst: boolean }> = {
  1: { by: 'downloadedDateTime', latestFirst: true },
  2: { by: 'downloadedDateTime', latestFirst: false },
  3: { by: 'financialStartYear', latestFirst: true },
  4: { by: 'financialStartYear', latestFirst: false },
};

/** A sorted copy of the downloads. With an unknown option, their order stays. */
export function downloadHistoryFilter<D extends Download>(sortType: number | string, downloads: D[]): D[] {
  const order = ORDERS[sortType];
  if (!order) return downloads;
  const { by, latestFirst } = order;
  return [...downloads].sort((a, b) => dateDiffirence(a[by], b[by]) * (latestFirst ? -1 : 1));
}
