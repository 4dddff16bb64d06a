import type { ReactElement, ReactNode } from 'react';
import type { DematChoice, dematFilter } from '../../accounts/dematChoice';
import { Navigation } from '../../navigation/Navigation';
import { Screens } from '../../navigation/Screens';
import { TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { SpendAnalyserCard } from '../banners/SpendAnalyserCard';
import { AccountChips } from '../filters/AccountChips';
import { type Choice, ChoiceChips } from '../filters/ChoiceChips';
import { ListHeader } from '../lists/ListHeader';
import { DelayBanner } from '../notices/DelayNotices';

interface DematListTopProps {
  title: string;
  filter: ReturnType<typeof dematFilter>;
  onChange: (choice: DematChoice) => void;
  /** The sectors or the periods. */
  secondFilter: Choice;
  /** The card of the account that the list is about. Left out: there are several accounts to choose from. */
  accountCard?: ReactElement;
  /** Links of the accounts whose late data the customer has already been told about. */
  visited: string[];
  onVisit: (linkRefNo: string) => void;
  lateMessage: string;
  children?: ReactNode;
}

/** The header of the lists of holdings and transactions in demat accounts. */
export function DematListHeader({
  title,
  filter,
  onChange,
  secondFilter,
  accountCard,
  visited,
  onVisit,
  lateMessage,
  children,
}: DematListTopProps) {
  const texts = useTranslations();
  const { kinds, kind, options, chosen, shown } = filter;
  const kindChoice = {
    title: texts.assets,
    options: kinds.map(one => ({ key: one === 'ETF' ? texts.etfs : texts.stocks })),
    index: kinds.indexOf(kind),
    onSelect: (index: number) => onChange({ kind: kinds[index] }),
  };
  const analyser = (
    <SpendAnalyserCard
      title={texts.analysePortfolio}
      testId={TestID.spendAnalyserCardPress}
      onPress={() => Navigation.navigate(Screens.PORTFOLIO_ANALYSER)}
    />
  );
  return (
    <ListHeader card={accountCard ?? analyser} title={title}>
      <ChoiceChips choices={[kindChoice, secondFilter]} />
      {!accountCard && (
        <AccountChips
          allLabel={texts.allDemats}
          accounts={options}
          chosen={chosen}
          onChoose={account => {
            onChange({ kind, linkRefNo: account?.linkRefNo });
            if (account?.dataDelayed) onVisit(account.linkRefNo);
          }}
          visited={visited}
        />
      )}
      <DelayBanner options={shown} message={lateMessage} multipleText={texts.multipleDepositories} />
      {children}
    </ListHeader>
  );
}
