import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { TextInputField } from '#/components/global/fields/TextInputField';
import { InSight } from '#/components/global/InSight';
import { Text } from '#/components/global/Text';
import { currencyFormatter } from '#/core/money';
import { useAnnounced } from '#/platform/useAnnounced';
import type { OrderMessage } from '../purchase';

interface OrderFieldProps {
  /** An amount, without its commas; or units. */
  value: string;
  isUnits?: boolean;
  onChange: (typed: string) => void;
  problem?: OrderMessage;
  editable?: boolean;
  autoFocus?: boolean;
  onFocus?: () => void;
  testId?: string;
}

/** Takes how much is to be ordered, and says what is wrong with it. */
export function OrderField({ value, isUnits, onChange, problem, ...field }: OrderFieldProps) {
  const { t } = useTranslation();
  const words = problem && t(problem.key, problem.values);
  useAnnounced(words);
  return (
    <Box>
      <TextInputField
        label={isUnits ? t('common.enter_unit') : t('goal.enter_amount')}
        value={isUnits ? value : currencyFormatter(value)}
        onChangeText={onChange}
        currencySymbol={!isUnits}
        keyboardType="decimal-pad"
        returnKeyType="done"
        showEditable
        {...field}
      />
      {words && (
        <InSight>
          <Text variant="text12" color="error" marginTop="spacing6" aria-live="polite">
            {words}
          </Text>
        </InSight>
      )}
    </Box>
  );
}
