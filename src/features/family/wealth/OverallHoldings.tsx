import { useDeferredValue, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { HoldingsRow } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import { FilterPill } from '#/components/global/buttons/FilterPill';
import { NoResultsView } from '#/components/global/notices/NoResultsView';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { NoInvestment } from '#/icons';
import { FlatList, ScrollView } from '#/platform/lists';
import { HoldingsCard } from './HoldingsCard';
import { useFamilyRows } from './queries';

/** Holdings whose product the bank doesn't name have a pill of their own. */
const productOf = ({ productName }: HoldingsRow) => productName || HYPHEN_PLACEHOLDER;

/** The funds of the whole family, by product. */
export function OverallHoldings() {
  const { t } = useTranslation();
  const { rows, ...load } = useFamilyRows('fund');
  const [selected, setSelected] = useState<string>();
  return (
    <QueryGate
      hasPicture={false}
      queries={[load]}
      data={rows}
      empty={
        <NoResultsView
          icon={<NoInvestment width={scale(120)} height={scale(120)} />}
          heading={t('family_wealth.no_holdings')}
          subHeading={t('family_wealth.no_holdings_desc')}
          containerStyle={{ marginTop: spacing.spacing20 }}
        />
      }
    >
      {all => {
        const products = [...new Set(all.map(productOf))];
        const chosen = selected !== undefined && products.includes(selected) ? selected : products[0];
        return (
          <>
            <Box>
              <ScrollView
                horizontal
                showsHorizontalScrollIndicator={false}
                contentContainerStyle={styles.products}
              >
                {products.map(product => (
                  <FilterPill
                    key={product}
                    label={product}
                    isSelected={product === chosen}
                    onPress={() => setSelected(product)}
                  />
                ))}
              </ScrollView>
            </Box>
            <ProductHoldings all={all} product={chosen} />
          </>
        );
      }}
    </QueryGate>
  );
}

function ProductHoldings({ all, product }: { all: HoldingsRow[]; product?: string }) {
  // The pill reacts to the touch at once. The list follows.
  const shown = useDeferredValue(product);
  const { bottom } = useSafeAreaInsets();
  return (
    <FlatList
      key={shown}
      contentContainerStyle={{ paddingBottom: bottom }}
      data={all.filter(row => productOf(row) === shown)}
      keyExtractor={({ instrumentId }, index) => `${instrumentId ?? index}`}
      renderItem={({ item }) => <HoldingsCard item={item} />}
      ItemSeparatorComponent={ListSeparator}
      ListHeaderComponent={ListSeparator}
      ListFooterComponent={ListSeparator}
    />
  );
}

const ListSeparator = () => (
  <Box width="100%" height={spacing.spacing8} backgroundColor="lightTertiaryPrimary" />
);

const styles = StyleSheet.create({
  products: { paddingHorizontal: spacing.pageSpacing, paddingVertical: spacing.spacing12 },
});
