import { toCome } from './toCome';

export const PortfolioCardShimmer = toCome();
