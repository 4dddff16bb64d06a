import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { AmountField } from '#/components/global/fields/AmountField';
import { limitBrokenBy } from '#/components/global/fields/amount';
import { CheckBoxField } from '#/components/global/fields/CheckBoxField';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { spacing } from '#/components/global/theme/spacing';
import { type Amounts, INVESTMENT_LIMITS } from '../goalMath';

interface AmountChoiceProps {
  kind: keyof Amounts;
  amount: number;
  isChosen: boolean;
  onToggle: () => void;
  onChange: (amount: number) => void;
  hint?: string;
  /** An empty field shows no error until something has been typed. */
  hidesInitialError?: boolean;
  checkboxKey: string;
  /** The test identifier of what surrounds the field. */
  wrapperKey: string;
  inputKey: string;
  /** The test identifier of the hint and of the error. */
  messageKey?: string;
}

/** A check box for SIP or lump sum, with the field for its amount. */
export function AmountChoice({
  kind,
  amount,
  isChosen,
  onToggle,
  onChange,
  hint,
  hidesInitialError = false,
  checkboxKey,
  wrapperKey,
  inputKey,
  messageKey,
}: AmountChoiceProps) {
  const { t } = useTranslation();
  const { max } = INVESTMENT_LIMITS[kind];
  const [isTouched, setIsTouched] = useState(false);
  const showsError = isChosen && (isTouched || !hidesInitialError);
  const broken = showsError ? limitBrokenBy(amount, INVESTMENT_LIMITS[kind]) : undefined;
  const label = t(kind === 'sip' ? 'goal.monthly_sip' : 'goal.lump_sum');
  const errors = {
    min: t('common.min_amount_msg_for_goal_mf'),
    max: t('common.max_goal_amount_with_dot', { maxValue: max }),
    step: undefined,
  };
  return (
    <Box flexDirection="row" gap={spacing.spacing12}>
      <Box {...testID(checkboxKey + testIds.checkBoxConstKey.wrapper)}>
        <CheckBoxField
          checked={isChosen}
          onChecked={() => {
            setIsTouched(false);
            onToggle();
          }}
          accessibilityLabel={label}
          checkStyle={styles.check}
          checkboxKey={checkboxKey}
        />
      </Box>
      <Box flex={1} {...testID(wrapperKey)}>
        <AmountField
          label={label}
          value={amount}
          onChange={typed => {
            setIsTouched(true);
            onChange(typed);
          }}
          largest={max}
          editable={isChosen}
          showEditable={isChosen}
          hint={hint}
          error={broken && errors[broken]}
          testId={inputKey}
          messageTestId={messageKey}
        />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  check: { alignSelf: 'flex-start', marginTop: spacing.spacing15 },
});
