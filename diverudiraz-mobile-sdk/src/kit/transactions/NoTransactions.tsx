import { hasPendingAccount } from '../../accounts/rules';
import type { LinkedAccount } from '../../accounts/types';
import { useTranslations } from '../../store/hooks';
import { getIcons } from '../icons';
import { Message } from '../notices/Message';

/** Says that a period has no transactions. */
export function NoTransactions() {
  const { noTransactionsTitle, noTransactionsDesc } = useTranslations();
  const { NoTransactions: Picture } = getIcons();
  return <Message title={noTransactionsTitle} description={noTransactionsDesc} image={<Picture />} />;
}

/** Says why it isn't known what is in these accounts: none of them has an active consent. */
export function NoAccess({ accounts }: { accounts: LinkedAccount[] }) {
  const { fetchDataMessagePending, fetchDataMessageFailed } = useTranslations();
  const { NoTransactions: Picture } = getIcons();
  const title = hasPendingAccount(accounts) ? fetchDataMessagePending : fetchDataMessageFailed;
  return <Message title={title} description="" image={<Picture />} />;
}
