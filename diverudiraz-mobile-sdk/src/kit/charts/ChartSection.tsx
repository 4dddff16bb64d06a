import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { getIcons } from '../icons';

interface ChartSectionProps {
  title: string;
  /** Stands after the title. */
  count?: number;
  /** The label of the current filter. */
  filter: string;
  onFilter: () => void;
  isLoading: boolean;
  /** The chart, if there is enough data to draw it. */
  children?: ReactNode;
}

/** One chart of an analyser, under its title and filter. */
export function ChartSection({ title, count, filter, onFilter, isLoading, children }: ChartSectionProps) {
  const { insufficientDataFor } = useTranslations();
  const { SHADES, NEUTRAL } = useSdkTheme().theme.colors;
  const { ArrowDown, NoTransactions } = getIcons();
  return (
    <Box gap={16} paddingVertical={20} backgroundColor="SHADES.DEFAULT">
      <Box
        flexDirection="row"
        flexWrap="wrap"
        alignItems="center"
        justifyContent="space-between"
        gap={8}
        paddingHorizontal={16}
      >
        <Box flexShrink={1}>
          <Text accessibilityRole="header" font="semibold" size="medium">
            {count ? `${title} (${count})` : title}
          </Text>
        </Box>
        <Pressable
          accessibilityRole="button"
          hitSlop={8}
          onPress={onFilter}
          style={[styles.filter, { borderColor: NEUTRAL[300], backgroundColor: SHADES.DEFAULT }]}
          {...getTestIdProps(TestID.timeRangeFilterPress)}
        >
          <Text size="xsmall">{filter}</Text>
          <ArrowDown width={12} height={12} />
        </Pressable>
      </Box>
      {isLoading ? (
        <Box height={220} marginHorizontal={16} borderRadius={12} backgroundColor="NEUTRAL.100" />
      ) : (
        (children ?? (
          <Box alignItems="center" gap={12} padding={16}>
            <NoTransactions />
            <Text color="NEUTRAL.600" align="center">{`${insufficientDataFor} ${title}`}</Text>
          </Box>
        ))
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  filter: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 16,
  },
});
