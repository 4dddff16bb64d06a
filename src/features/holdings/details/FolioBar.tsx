import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { FolioHolding } from '#/bank/portfolio/types';
import { CoachMark, CopilotSteps } from '#/components/global/notices/CoachMark';
import { ToolTipComp } from '#/components/global/notices/ToolTipComp';
import { Animation } from '#/components/global/pictures/Animation';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { after } from '#/core/clock';
import { SelectFolioModal } from '#/features/orders/SelectFolioModal';

const HINT_DELAY = 1000;

interface FolioBarProps {
  folios: FolioHolding[];
  /** Undefined means all folios. */
  chosen?: FolioHolding;
  onChoose: (folio?: FolioHolding) => void;
  /** An order for this folio is about to open, so it can't be changed. */
  isFixed: boolean;
  /** False while the hint would cover a sheet, or while the bar may still be pushed down, away from the hint. */
  canHint: boolean;
}

/** Shows which folio the page is about. An order needs a single folio, so if there are several, a hint points here. */
export function FolioBar({ folios, chosen, onChoose, isFixed, canHint }: FolioBarProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(analyticsKeys.pages.Holdings_Scheme_Detail_page);
  const isFocused = useIsFocused();
  const [isChoosing, setIsChoosing] = useState(false);
  const hasChoice = folios.length > 1;
  const hint = useHint(hasChoice && canHint);

  const open = () => {
    handleClickEvent(analyticsKeys.cta.Folio_selection);
    hint.end();
    setIsChoosing(true);
  };
  const apply = (folio?: FolioHolding) => {
    onChoose(folio);
    setIsChoosing(false);
  };
  return (
    <CoachMark
      backdropColor="rgba(0, 0, 0, 0.8)"
      tooltip={<ToolTipComp message="dashboard_holding.transact_or_tag_a_goal" handleClose={hint.end} />}
    >
      <CopilotSteps isVisible={hint.isVisible} onCloseTooltip={hint.end}>
        <TouchableOpacity
          accessibilityRole={hasChoice ? 'button' : undefined}
          disabled={!hasChoice || isFixed}
          onPress={open}
          style={styles.bar}
          {...testID(testIds.dashboardFlow.holdingTab.dashboard_flow_holding_tab_all_folio_select)}
        >
          <Text
            variant="text14SB"
            color="primaryText"
            flexShrink={1}
            {...testID(testIds.sipCalendar.my_sip_list_detail_folio)}
          >
            {`${t('dashboard.folio')}: ${chosen ? (chosen.serviceProviderAccountNumber ?? '') : t('transaction.all')}`}
          </Text>
          {hasChoice && isFocused && <Animation name="animatedRightArrow" size={scale(24)} />}
        </TouchableOpacity>
      </CopilotSteps>
      <LazyMount isOpen={isChoosing}>
        {() => (
          <SelectFolioModal
            type="all"
            folios={folios}
            isVisible={isChoosing}
            onClose={() => setIsChoosing(false)}
            onApply={apply}
          />
        )}
      </LazyMount>
    </CoachMark>
  );
}

/** Shows the hint once on each visit, unless the customer has already opened the choice. */
function useHint(isWanted: boolean) {
  const isFocused = useIsFocused();
  const [stage, setStage] = useState<'due' | 'shown' | 'over'>('due');
  const canShow = isWanted && isFocused;

  useEffect(() => {
    if (canShow && stage === 'due') return after(HINT_DELAY, () => setStage('shown'));
  }, [canShow, stage]);

  return { isVisible: canShow && stage === 'shown', end: () => setStage('over') };
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.pageSpacing,
    paddingVertical: spacing.spacing16,
    backgroundColor: colors.lightTertiaryPrimary,
  },
});
