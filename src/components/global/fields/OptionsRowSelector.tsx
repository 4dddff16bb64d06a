import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import { Box } from '../Box';
import { Text } from '../Text';
import testID from '../testID';
import { testIds } from '../testIds';
import { colors } from '../theme/colors';
import { commonStyles } from '../theme/commonStyles';

export interface RowOption<T> {
  /** A string, or an element if it is translated. Test identifiers contain "max" for an element, in every language. */
  label: ReactNode;
  value: T;
}

interface OptionsRowSelectorProps<T> {
  value: T;
  onChange?: (value: T) => void;
  options?: RowOption<T>[];
  /** Spread over the width, for the fund's history. */
  isFundHistory?: boolean;
  testIDKey?: string;
}

const { fund_overview_graph_year_wrapper: wrapperKey, fund_overview_graph_year: labelKey } =
  testIds.fundDetailsFlow.fund_overview;

/** A row of pills, of which the one with the current value is filled. */
export function OptionsRowSelector<T>({
  value,
  onChange,
  options = [],
  isFundHistory,
  testIDKey,
}: OptionsRowSelectorProps<T>) {
  const pill = isFundHistory
    ? commonStyles.optionRowSelectorBoxForHundHistoryChart
    : commonStyles.optionRowSelectorBox;
  return (
    <Box
      accessibilityRole="radiogroup"
      flexDirection="row"
      marginTop="spacing12"
      paddingHorizontal="spacing24"
      justifyContent={isFundHistory ? 'space-between' : 'center'}
    >
      {options.map((option, index) => {
        const selected = option.value === value;
        const idSuffix = typeof option.label === 'string' ? option.label : 'max';
        return (
          <Box key={index} {...testID(`${testIDKey}_${wrapperKey}_${idSuffix}`)}>
            <TouchableOpacity
              accessibilityRole="radio"
              aria-checked={selected}
              hitSlop={8}
              onPress={() => onChange?.(option.value)}
            >
              <Box style={[pill, { backgroundColor: selected ? colors.primaryBg : colors.transparent }]}>
                <Text
                  variant="text14SemiBold"
                  color={selected ? 'whiteText' : 'secondaryText'}
                  {...testID(`${testIDKey}_${labelKey}_${idSuffix}`)}
                >
                  {option.label}
                </Text>
              </Box>
            </TouchableOpacity>
          </Box>
        );
      })}
    </Box>
  );
}
