import type { LinkRefFilterOption } from '../../accounts/types';
import { HorizontalChipsFilter } from './HorizontalChipsFilter';

interface AccountChipsProps<Account extends LinkRefFilterOption> {
  /** The label of the chip for all accounts. */
  allLabel: string;
  accounts: Account[];
  /** Left out: all accounts. */
  chosen?: Account;
  onChoose: (account?: Account) => void;
  /** Links of the accounts whose late data the customer has already been told about. */
  visited: string[];
}

/** Filter chips for the accounts of a list. An account with late data has a badge until the customer chooses it. */
export function AccountChips<Account extends LinkRefFilterOption>({
  allLabel,
  accounts,
  chosen,
  onChoose,
  visited,
}: AccountChipsProps<Account>) {
  const allAccounts: LinkRefFilterOption = { key: allLabel, shortKey: allLabel, linkRefNo: '', noIcon: true };
  return (
    <HorizontalChipsFilter
      filterOptions={[allAccounts, ...accounts]}
      labelOf={({ shortKey }) => shortKey}
      selectedOption={chosen ? accounts.indexOf(chosen) + 1 : 0}
      onPress={index => onChoose(accounts[index - 1])}
      getShowBadge={({ dataDelayed = false, linkRefNo }) => dataDelayed && !visited.includes(linkRefNo)}
    />
  );
}
