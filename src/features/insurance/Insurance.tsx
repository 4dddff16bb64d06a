import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { spacing } from '#/components/global/theme/spacing';
import { defaultTheme } from '#/components/global/theme/theme';
import { Insurance_Constants } from '#/core/constants';
import { pushOnce } from '#/core/navigation/navigation';
import { CategoryCards } from './CategoryCards';
import { ChipList } from './ChipList';
import { detailsOf, filterItems, insuranceLinesOf, type LineId } from './lines';
import { ProTipRow } from './ProTipRow';
import { useGetInsuranceLobs } from './queries';
import type { InsuranceCategory, InsuranceHomeData } from './types';

const [START, END] = defaultTheme.colorArrays.nestoraGradientColors;

/**
 * The section of the Discover tab that leads to insurance from the bank's partners. It is left out if it can't be
 * loaded.
 */
export function Insurance() {
  const { data } = useGetInsuranceLobs();
  return data ? <Showcase home={data} /> : null;
}

function Showcase({ home }: { home: InsuranceHomeData }) {
  const [chosen, setChosen] = useState<LineId>();
  const lines = insuranceLinesOf(home);
  const line = chosen ?? lines[0]?.id;

  const open = (item: InsuranceCategory, isComingFromViewAll: boolean) => {
    const lobId = line === Insurance_Constants.TRENDING ? item.lobId : line;
    pushOnce('insurance_details', { params: { ...detailsOf(home, lobId), item, isComingFromViewAll } });
  };
  return (
    <LinearGradient colors={[START, END]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.band}>
      <Box gap={4} paddingHorizontal="pageSpacing">
        {home.title && (
          <Text accessibilityRole="header" variant="text20B" color="whiteText">
            {home.title}
          </Text>
        )}
        {home.description && (
          <Text variant="text14" color="whiteText">
            {home.description}
          </Text>
        )}
      </Box>
      <ChipList
        items={lines}
        selectedId={line}
        onChipPress={id => setChosen(id === chosen ? undefined : id)}
      />
      <CategoryCards items={filterItems(home.categories, line)} onOpen={open} />
      {home.tip && <ProTipRow tipText={home.tip} />}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  band: { gap: spacing.spacing16, paddingVertical: spacing.spacing24 },
});
