import type { ReactElement } from 'react';
import { Box } from '#/components/packages/Box';
import { FlatList } from '#/platform/lists';
import type { EquityHolding } from '../../accounts/types';
import { Screens } from '../../navigation/Screens';
import { useTranslations } from '../../store/hooks';
import { getIcons } from '../icons';
import { type Pages, usePagination } from '../lists/usePagination';
import { Message } from '../notices/Message';
import { PortfolioCard } from './PortfolioCard';
import { PortfolioCardShimmer } from './PortfolioCardShimmer';
import { useLogos } from './useLogos';

interface HoldingsListProps extends Pages<EquityHolding> {
  header?: ReactElement;
  onPress: (stock: EquityHolding) => void;
}

/** The holdings in the customer's demat accounts. */
export function HoldingsList({ header, onPress, ...pages }: HoldingsListProps) {
  const { noHoldingssTitle, noHoldingssDesc } = useTranslations();
  const { NoTransactions } = getIcons();
  const { rows, hasNext } = pages.list;
  const logoOf = useLogos(rows.map(({ isin }) => isin));
  const { ListFooterComponent, ...paging } = usePagination(pages, {
    shimmer: <PortfolioCardShimmer style={{ marginHorizontal: 16 }} />,
    empty: <Message title={noHoldingssTitle} description={noHoldingssDesc} image={<NoTransactions />} />,
  });
  return (
    <FlatList
      {...paging}
      data={rows}
      extraData={logoOf}
      keyExtractor={({ isin }, index) => `${isin}${index}`}
      ListHeaderComponent={header}
      ListFooterComponent={hasNext ? ListFooterComponent : <Box height={40} />}
      ItemSeparatorComponent={Gap}
      renderItem={({ item, index }) => (
        <PortfolioCard
          {...item}
          isinName={item.issuerName}
          icon={logoOf(item.isin)}
          onPress={() => onPress(item)}
          testID={`${Screens.PORTFOLIO}_${index}`}
          style={{ marginHorizontal: 16 }}
        />
      )}
    />
  );
}

const Gap = () => <Box height={16} />;
