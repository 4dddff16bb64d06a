import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { CheckBoxField } from '#/components/global/fields/CheckBoxField';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import type { OrderMessage } from '../purchase';
import type { Entry } from './entry';
import { OrderField } from './OrderField';

const ids = testIds.commonKeys;
const MODES = [
  { mode: 0, wrapperKey: ids.amount_toggle_wrapper, key: ids.amount_toggle },
  { mode: 1, wrapperKey: ids.unit_toggle_wrapper, key: ids.unit_toggle },
] as const;

interface EntryBlockProps {
  label: string;
  /** The labels for the amount and for the units. */
  modeLabels: [string, string];
  entry: Entry;
  onMode: (mode: Entry['mode']) => void;
  /** The label of the check box for everything. */
  allLabel?: string;
  onAll: () => void;
  onType: (typed: string) => void;
  problem?: OrderMessage;
  editable?: boolean;
  testId?: string;
}

/** Asks how much to order, in rupees or in units. */
export function EntryBlock({
  label,
  modeLabels,
  entry,
  onMode,
  allLabel,
  onAll,
  onType,
  problem,
  editable = true,
  testId,
}: EntryBlockProps) {
  return (
    <Box gap={spacing.spacing12}>
      <Text variant="text14SB" color="primaryText">
        {label}
      </Text>
      <Box style={styles.line}>
        <Box style={styles.modes} accessibilityRole="radiogroup">
          {MODES.map(({ mode, wrapperKey, key }) => {
            const isCurrent = entry.mode === mode;
            return (
              <TouchableOpacity
                key={mode}
                accessibilityRole="radio"
                aria-checked={isCurrent}
                onPress={() => onMode(mode)}
                style={[styles.mode, isCurrent && styles.current]}
                {...testID(wrapperKey)}
              >
                <Text variant="text12SB" color={isCurrent ? 'whiteText' : 'primaryBtn'} {...testID(key)}>
                  {modeLabels[mode]}
                </Text>
              </TouchableOpacity>
            );
          })}
        </Box>
        {allLabel && (
          <CheckBoxField
            checked={entry.isAll}
            onChecked={onAll}
            title={allLabel}
            size={scale(12)}
            rightTextStyle
            checkStyle={styles.all}
          />
        )}
      </Box>
      <Box marginTop="spacing8">
        <OrderField
          value={entry.mode ? entry.unit : entry.amount}
          isUnits={entry.mode === 1}
          onChange={onType}
          problem={problem}
          editable={editable && !entry.isAll}
          testId={testId}
        />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing12,
  },
  modes: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: colors.primaryBtn,
    borderRadius: borderRadii.radius8,
    overflow: 'hidden',
  },
  mode: {
    minWidth: scale(88),
    alignItems: 'center',
    paddingVertical: spacing.spacing10,
    paddingHorizontal: spacing.spacing12,
  },
  current: { backgroundColor: colors.primaryBtn },
  all: { flexShrink: 1 },
});
