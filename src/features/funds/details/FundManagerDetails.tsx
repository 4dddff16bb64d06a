import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { FundManagerInfo } from '#/bank/funds/fundRecord';
import { Box } from '#/components/global/Box';
import { ArrowRight } from '#/components/global/buttons/ArrowRight';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import { FundManagerIcon } from '#/icons';
import { FundManagerDetailsModel } from './FundManagerDetailsModel';
import { sortFundManagerBYSinceDate } from './fundComposition';
import { ManagerName } from './ManagerName';
import { SectionCard } from './SectionCard';

const { fund_detail_scheme_details: ids, fundManagers } = testIds.fundDetailsFlow;

const SHOWN_AT_FIRST = 2;

/** The fund's managers, the latest first. */
export function FundManagerDetails({ managers }: { managers: FundManagerInfo[] }) {
  const { t } = useTranslation();
  return (
    <SectionCard
      Icon={FundManagerIcon}
      title={t('fund_details.fund_manager')}
      titleKey={fundManagers.fund_manager}
      isCollapsible
    >
      <Managers managers={sortFundManagerBYSinceDate(managers)} />
    </SectionCard>
  );
}

function Managers({ managers }: { managers: FundManagerInfo[] }) {
  const { t } = useTranslation();
  const [areAllShown, setAreAllShown] = useState(false);
  const [selected, setSelected] = useState(managers[0]);
  const [isOpen, setIsOpen] = useState(false);
  const shown = areAllShown ? managers : managers.slice(0, SHOWN_AT_FIRST);
  const open = (manager: FundManagerInfo) => {
    setSelected(manager);
    setIsOpen(true);
  };
  return (
    <Box gap={16}>
      {shown.map((manager, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="button"
          onPress={() => open(manager)}
          style={styles.row}
          {...testID(`${ids.fund_manager_block}_${index}`)}
        >
          <ManagerName manager={manager} index={index} />
          <ArrowRight strokeColor={colors.primaryColor} />
        </TouchableOpacity>
      ))}
      {shown.length < managers.length && (
        <ClickableText
          variant="text14SB"
          color="primaryColor"
          containerStyle={styles.link}
          onPress={() => setAreAllShown(true)}
          testIdkey={ids.fund_details_view_all_fund_manager}
        >
          {t('fund_details.view_all_fund_manager')}
        </ClickableText>
      )}
      <LazyMount isOpen={isOpen}>
        {() => (
          <FundManagerDetailsModel fundData={selected} isVisible={isOpen} onClose={() => setIsOpen(false)} />
        )}
      </LazyMount>
    </Box>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing12 },
  link: { alignSelf: 'center' },
});
