import { useTranslations } from '../store/hooks';
import { getIcons } from './icons';
import { Message } from './Message';

/** A period in which nothing happened. */
export function NoTransactions() {
  const { noTransactionsTitle, noTransactionsDesc } = useTranslations();
  const { NoTransactions: Picture } = getIcons();
  return <Message title={noTransactionsTitle} description={noTransactionsDesc} image={<Picture />} />;
}
