import { useRef, useState } from 'react';
import { useAsyncLock } from '#/core/useAsyncLock';
import { useOnMount } from '#/core/useOnMount';
import type { ErrorKind } from '../kit/ErrorPage';
import { Navigation } from '../navigation/Navigation';
import routes from '../navigation/routes';
import { AppConfig } from '../settings/config';
import { useAppContext } from '../state/AppContext';
import { useSdkContext } from '../state/SdkContext';
import type { AggregatorAccount, FipRecord } from './types';
import { useAnumati } from './useAnumati';
import { useDiscovery } from './useDiscovery';
import { useLinkedAccounts } from './useLinkedAccounts';

/** What a bank has to say before anything can be added: it often fails, it failed, it has nothing, all of it is added. */
type Notice = 'lowSuccess' | 'failed' | 'notFound' | 'added';

/** Asks the bank that the customer presses for their accounts, and leads on to them. */
export function useBankSearch(known?: AggregatorAccount[]) {
  const { setLoading } = useAppContext();
  const { features } = useSdkContext().commonMisc;
  const fetchLinkedAccounts = useLinkedAccounts();
  const openAnumati = useAnumati();
  const askBank = useDiscovery();
  const linkedAccounts = useRef<Promise<AggregatorAccount[] | undefined>>(null);
  const [bank, setBank] = useState<FipRecord>();
  const [notice, setNotice] = useState<Notice>();
  const [added, setAdded] = useState<AggregatorAccount[]>([]);
  const [errorType, setErrorType] = useState<ErrorKind>();

  useOnMount(() => {
    linkedAccounts.current = known ? Promise.resolve(known) : fetchLinkedAccounts();
  });

  async function discover(asked: FipRecord) {
    setNotice(undefined);
    setLoading(true);
    // What has been added already would look new without them.
    const linked = (await linkedAccounts.current) ?? [];
    const accounts = await askBank(asked, linked);
    setLoading(false);
    if (!accounts) return setNotice('failed');
    if (!accounts.length) return setNotice('notFound');
    const entityLogoUri = asked.images?.icon_square;
    const found = accounts.map(account => ({ ...account, entityLogoUri, selected: true }));
    if (found.some(({ approved }) => !approved)) {
      return Navigation.resetStack(routes.MY_BANK_ACCOUNT_SCREEN, { params: { accounts: found } });
    }
    setAdded(found);
    setNotice('added');
  }

  const isOfAnumati = ({ fipId }: FipRecord) =>
    features?.anumatiRedirection && AppConfig.anumatiRedirect.DEPOSIT.includes(fipId);

  const [handleItemPress] = useAsyncLock(async (pressed: FipRecord) => {
    setBank(pressed);
    if (pressed.lowSuccessRatio) return setNotice('lowSuccess');
    if (isOfAnumati(pressed)) return setErrorType(await openAnumati());
    await discover(pressed);
  });
  const [askAgain] = useAsyncLock(async () => {
    if (bank) await discover(bank);
  });

  return {
    bank,
    notice,
    added,
    errorType,
    handleItemPress,
    askAgain,
    closeNotice: () => setNotice(undefined),
  };
}
