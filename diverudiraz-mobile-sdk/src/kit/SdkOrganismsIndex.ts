export { ConsentButtons } from './accounts/ConsentButtons';
export { AssetClasses } from './assetClasses/AssetClasses';
export { PortfolioList } from './portfolio/PortfolioList';
export { TransactionList } from './transactions/TransactionList';
