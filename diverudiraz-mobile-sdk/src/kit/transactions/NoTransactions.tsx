import { useTranslations } from '../../store/hooks';
import { getIcons } from '../icons';
import { Message } from '../notices/Message';

/** Says that a period has no transactions. */
export function NoTransactions() {
  const { noTransactionsTitle, noTransactionsDesc } = useTranslations();
  const { NoTransactions: Picture } = getIcons();
  return <Message title={noTransactionsTitle} description={noTransactionsDesc} image={<Picture />} />;
}
