import { lazyComponent } from '#/components/global/lazyComponent';

export { Message } from './notices/Message';
export { SdkWrapper } from './SdkWrapper';
export { AccountTransactionList } from './transactions/AccountTransactionList';
export const Web = lazyComponent(async () => (await import('../screens/Web')).Web, null);
