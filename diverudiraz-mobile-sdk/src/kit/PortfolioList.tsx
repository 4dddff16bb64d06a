import { toCome } from './toCome';

export const PortfolioList = toCome();
