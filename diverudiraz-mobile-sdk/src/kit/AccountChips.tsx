import type { LinkRefFilterOption } from '../accounts/types';
import { HorizontalChipsFilter } from './HorizontalChipsFilter';

interface AccountChipsProps<Account extends LinkRefFilterOption> {
  /** Names the choice of all of them. */
  all: string;
  accounts: Account[];
  /** Nothing: all. */
  chosen?: Account;
  onChoose: (account?: Account) => void;
  /** Links of accounts whose late data the customer has been told of. */
  visited: string[];
}

/** Filter chips for the accounts of a list. One whose data is late has a badge until it has been looked at. */
export function AccountChips<Account extends LinkRefFilterOption>({
  all,
  accounts,
  chosen,
  onChoose,
  visited,
}: AccountChipsProps<Account>) {
  const allAccounts: LinkRefFilterOption = { key: all, shortKey: all, linkRefNo: '', noIcon: true };
  return (
    <HorizontalChipsFilter
      filterOptions={[allAccounts, ...accounts]}
      labelOf={({ shortKey }) => shortKey}
      selectedOption={chosen ? accounts.indexOf(chosen) + 1 : 0}
      onPress={place => onChoose(accounts[place - 1])}
      getShowBadge={({ dataDelayed = false, linkRefNo }) => dataDelayed && !visited.includes(linkRefNo)}
    />
  );
}
