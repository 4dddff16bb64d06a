import { lazyComponent } from '#/components/global/lazyComponent';

export { AccountTransactionList } from './AccountTransactionList';
export { Message } from './Message';
export { SdkWrapper } from './SdkWrapper';
export const Web = lazyComponent(async () => (await import('../screens/Web')).Web, null);
