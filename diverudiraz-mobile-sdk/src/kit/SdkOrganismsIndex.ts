export { AssetClasses } from './AssetClasses';
export { ConsentButtons } from './ConsentButtons';
export { PortfolioList } from './PortfolioList';
export { TransactionList } from './TransactionList';
