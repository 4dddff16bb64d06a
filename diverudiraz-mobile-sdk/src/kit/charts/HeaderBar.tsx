import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { FlatList } from '#/platform/lists';
import { getInvestmentText } from '../../accounts/offer';
import { AssetHeaderStringMap } from '../../settings/constants';
import type { StringKey } from '../../settings/strings';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { getBackgroundColor } from './analyserColors';

interface HeaderBarProps {
  listData?: { type: string; count: number }[];
  testId?: string;
}

const keyOf = (type: string): StringKey =>
  type === 'EQUITIES'
    ? getInvestmentText<StringKey>('equities', 'equitiesOnly', 'equitiesEtf')
    : (AssetHeaderStringMap[type] ?? 'blank');

/** The kinds of account, each with its colour and the number of accounts. */
export function HeaderBar({ listData = [], testId = TestID.headerBar }: HeaderBarProps) {
  const texts = useTranslations();
  return (
    <Box
      flexDirection="row"
      minHeight={44}
      borderWidth={1}
      borderColor="NEUTRAL.200"
      borderRadius={16}
      {...getTestIdProps(testId)}
    >
      <FlatList
        horizontal
        data={listData}
        showsHorizontalScrollIndicator={false}
        keyExtractor={({ type }) => type}
        testID={TestID.assetHeaderFlatList}
        renderItem={({ item: { type, count }, index }) => {
          const key = keyOf(type);
          const label = `${texts[key]} (${count})`;
          return (
            <Box
              flexDirection="row"
              alignItems="center"
              gap={8}
              paddingHorizontal={12}
              {...getTestIdProps(`${testId}_${TestID.assetHeaderBarItem}_${index}`)}
            >
              <Box
                width={8}
                height={8}
                borderRadius={4}
                style={{ backgroundColor: getBackgroundColor(type) }}
              />
              <Text {...getTestIdProps(`${testId}_${label}`)}>{label}</Text>
            </Box>
          );
        }}
      />
    </Box>
  );
}
