import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import type { BankBranchSelection } from './rules';

const ids = testIds.bankBranchKeys;

interface BranchDetailsProps {
  details: BankBranchSelection;
  onChange: () => void;
  isDisabled?: boolean;
}

/** The employee's branch, with a button to choose another one. */
export function BranchDetails({ details, onChange, isDisabled }: BranchDetailsProps) {
  const { t } = useTranslation();
  const { branch, city, state } = details;
  return (
    <Box marginTop="spacing16" gap={4}>
      <Box flexDirection="row" justifyContent="space-between">
        <Text variant="text14SB" color="primaryText" {...testID(ids.emp_bank_branch_title)}>
          {t('fd.employees_bank_branch')}
        </Text>
        <ClickableText
          variant="text14SB"
          color="primaryColor"
          disabled={isDisabled}
          onPress={onChange}
          testIdkey={ids.emp_bb_select_text_btn}
        >
          {t(branch.branchName ? 'common.change' : 'common.select')}
        </ClickableText>
      </Box>
      <Text variant="text14" color="primaryText" {...testID(ids.emp_bb_selected_branch_text)}>
        {branch.branchName}
      </Text>
      <Text variant="text12" color="greyText" {...testID(ids.emp_bb_selected_city_state_text)}>
        {[city, state].filter(Boolean).join(', ')}
      </Text>
    </Box>
  );
}
