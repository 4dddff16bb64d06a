import { fetched } from '#/components/global/fetched';

export { AccountTransactionList } from './AccountTransactionList';
export { Message } from './Message';
export { SdkWrapper } from './SdkWrapper';
export const Web = fetched(async () => (await import('../screens/Web')).Web, null);
