import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { Text } from '#/components/global/Text';
import { nfoKeys } from '#/core/constants';
import type { TextKey } from '#/core/i18n/i18n';
import { sortedByName } from '#/core/masterData/optionRules';
import { useInstrumentCategory, useServiceProvider } from '#/core/masterData/tables';
import { NoNfoFound } from '#/icons';
import { dismissKeyboardOnScroll } from '#/platform/keyboard';
import { FlatList } from '#/platform/lists';
import { FilterModal } from '../explore/FilterModal';
import { FundsFilter } from '../explore/FundsFilter';
import {
  activeFundHouses,
  DEFAULT_FILTERS,
  flagsOf,
  tickedRowCount,
  undefinedIfEmpty,
} from '../explore/filters';
import { useFetchNFOData } from '../queries';
import { NfoCard } from './NfoCard';

interface NfoListProps {
  keyword: string;
  isUpcoming: boolean;
}

/** One tab of the new funds, with filters of its own. */
export function NfoList({ keyword, isUpcoming }: NfoListProps) {
  const [isRecommended, setIsRecommended] = useState(false);
  const [filters, setFilters] = useState(DEFAULT_FILTERS);
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  const fundHouses = useServiceProvider();
  const categories = useInstrumentCategory();
  const { fetchNFOData, ...load } = useFetchNFOData({
    keyword,
    nfoKey: isUpcoming ? nfoKeys.nfoUpcoming : nfoKeys.nfoOpen,
    amcIds: undefinedIfEmpty(filters.houses),
    categories: undefinedIfEmpty(filters.categories),
    schemeOptions: flagsOf(filters),
    isRecommended,
  });
  const offers = fetchNFOData?.data;
  return (
    <>
      <FundsFilter
        total={offers?.length}
        isRecommended={isRecommended}
        setIsRecommended={setIsRecommended}
        counter={tickedRowCount(filters)}
        handleOpenFilter={() => setIsFilterOpen(true)}
      />
      <QueryGate
        queries={[load]}
        data={offers}
        empty={<NoOffers isUpcoming={isUpcoming} isRecommended={isRecommended} />}
      >
        {rows => (
          <FlatList
            // New results start at the top.
            key={JSON.stringify([keyword, isRecommended, filters])}
            data={rows}
            keyExtractor={({ instrumentId }) => `${instrumentId}`}
            renderItem={({ item, index }) => <NfoCard offer={item} index={index} isUpcoming={isUpcoming} />}
            {...dismissKeyboardOnScroll}
          />
        )}
      </QueryGate>
      <FilterModal
        isVisible={isFilterOpen}
        applied={filters}
        houses={sortedByName(activeFundHouses(fundHouses.data))}
        categories={categories.data ?? []}
        onApply={next => {
          setFilters(next);
          setIsFilterOpen(false);
        }}
        onClose={() => setIsFilterOpen(false)}
      />
    </>
  );
}

function NoOffers({ isUpcoming, isRecommended }: { isUpcoming: boolean; isRecommended: boolean }) {
  const { t } = useTranslation();
  const [any, recommended]: TextKey[] = isUpcoming
    ? ['common.no_new_fund', 'common.no_new_recommended_fund']
    : ['common.no_open_fund', 'common.no_open_recommended_fund'];
  return (
    <Box flex={1} alignItems="center" justifyContent="center" gap={16} padding="spacing20">
      <NoNfoFound />
      <Text variant="text16SB" color="primaryText" textAlign="center">
        {t(isRecommended ? recommended : any)}
      </Text>
    </Box>
  );
}
