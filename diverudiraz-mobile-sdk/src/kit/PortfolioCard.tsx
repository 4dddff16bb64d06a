import { toCome } from './toCome';

export const PortfolioCard = toCome();
