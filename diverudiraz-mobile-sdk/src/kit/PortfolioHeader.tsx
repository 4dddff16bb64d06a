import { toCome } from './toCome';

export const PortfolioHeader = toCome();
