import { useState } from 'react';
import { useOnMount } from '#/core/hooks/useOnMount';
import { useAppContext } from '../state/AppContext';
import type { AggregatorAccount, DiscoveredBank, Provider } from './types';
import { useDiscovery } from './useDiscovery';
import { useLinkedAccounts } from './useLinkedAccounts';

interface Findings<Target> {
  /** The banks that found accounts, in the order of their answers. */
  banks: DiscoveredBank[];
  /** The banks for which the request failed. */
  failed: Target[];
  /** Undefined if they couldn't be loaded. Then no bank was asked, and all count as failed. */
  linkedAccounts?: AggregatorAccount[];
}

/** Asks many banks in parallel. There is no result before all of them have answered or timed out. */
export function useParallelDiscovery<Target extends Provider>(providers: Target[]) {
  const { bankList } = useAppContext();
  const fetchLinkedAccounts = useLinkedAccounts();
  const discover = useDiscovery({ isOneOfMany: true });
  const [findings, setFindings] = useState<Findings<Target>>();

  const search = async () => {
    const linkedAccounts = await fetchLinkedAccounts();
    if (!linkedAccounts) return setFindings({ banks: [], failed: providers });
    const banks: DiscoveredBank[] = [];
    const failed: Target[] = [];
    const searchProvider = async (provider: Target) => {
      const accounts = await discover(provider, linkedAccounts);
      if (!accounts) failed.push(provider);
      if (!accounts?.length) return;
      const { fipId, fipName } = provider;
      const entityLogoUri = bankList[fipId]?.images?.icon_square;
      const allLinked = accounts.every(({ approved }) => approved);
      banks.push({ fipId, fipName, entityLogoUri, accounts, allLinked });
    };
    await Promise.all(providers.map(searchProvider));
    setFindings({ banks, failed, linkedAccounts });
  };
  useOnMount(() => void search());

  return findings;
}
