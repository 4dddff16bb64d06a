import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { CoachMark } from '#/components/global/notices/CoachMark';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { type Amount, currencyFormatterWithRupee } from '#/core/money/money';
import { DarkTooltip } from './DarkTooltip';

const ids = testIds.dashboardFlow;

interface CopilotWrapperProps {
  /** If it is missing, only the label is shown. */
  amount?: Amount;
  label?: string;
  onCloseTooltip: () => void;
  /** Contains the `CopilotSteps` for the highlighted element. */
  children: ReactNode;
}

/** A dark tooltip with an exact amount, or with the reason why there is none. */
export function CopilotWrapper({ amount, label, onCloseTooltip, children }: CopilotWrapperProps) {
  const { t } = useTranslation();
  const hasAmount = amount !== undefined && amount !== null && amount !== '';
  const text = hasAmount
    ? `${label || t('common.available_balance_dashboard_label')}${t('common.colon')} ${currencyFormatterWithRupee(amount, 2)}`
    : label;
  const tooltip = (
    <DarkTooltip onClose={onCloseTooltip} closeKey={ids.dashboard_bank_balance_close_btn}>
      <Text
        variant="text12SB"
        color="whiteText"
        {...testID(
          hasAmount
            ? ids.dashboard_bank_balance_tooltip_balance
            : ids.dashboard_bank_balance__errormsg_tooltip,
        )}
      >
        {text}
      </Text>
    </DarkTooltip>
  );
  return (
    <CoachMark tooltip={tooltip} arrowColor={colors.mediumDarkText}>
      {children}
    </CoachMark>
  );
}
