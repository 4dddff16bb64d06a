import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { ErrorText } from '#/components/global/fields/ErrorText';
import { TextInputField } from '#/components/global/fields/TextInputField';
import { ScrollIntoView } from '#/components/global/layout/ScrollIntoView';
import { currencyFormatter } from '#/core/money/money';
import type { OrderMessage } from '../purchase';

interface OrderFieldProps {
  /** An amount without commas, or a number of units. */
  value: string;
  isUnits?: boolean;
  onChange: (typed: string) => void;
  problem?: OrderMessage;
  editable?: boolean;
  autoFocus?: boolean;
  /**
   * Called when the customer taps the field. The focus doesn't show that: with `autoFocus`, the field has it at once.
   */
  onTextInputPress?: () => void;
  testId?: string;
}

/** The field for an amount or units, with its error. */
export function OrderField({ value, isUnits, onChange, problem, ...field }: OrderFieldProps) {
  const { t } = useTranslation();
  const label = isUnits ? t('common.enter_unit') : t('goal.enter_amount');
  const error = problem && t(problem.key, problem.values);
  return (
    <Box>
      <TextInputField
        label={label}
        accessibilityHint={error}
        value={isUnits ? value : currencyFormatter(value)}
        onChangeText={onChange}
        currencySymbol={!isUnits}
        keyboardType="decimal-pad"
        returnKeyType="done"
        showEditable
        {...field}
      />
      {error && (
        <ScrollIntoView>
          <ErrorText field={label} variant="text12" color="error" marginTop="spacing6">
            {error}
          </ErrorText>
        </ScrollIntoView>
      )}
    </Box>
  );
}
