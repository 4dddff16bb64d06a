import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { CoachMark, CopilotSteps } from '#/components/global/notices/CoachMark';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { cacheService, localAuthKeys } from '#/core/cache';
import { after } from '#/core/clock';
import { DarkTooltip } from '../DarkTooltip';

const ids = testIds.dashboardFlow.holdingTab;
const DELAY = 1000;

/** A coach mark for the bank's investment service. It appears when a customer first opens that tab. */
export function XKACopilotWrapper({ isInFront, children }: { isInFront: boolean; children: ReactNode }) {
  const { t } = useTranslation();
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);

  useEffect(() => {
    if (!isInFront) return;
    let hasLeft = false;
    const cancel = after(DELAY, async () => {
      if ((await cacheService.get(localAuthKeys.isXKAToolTipLoaded)) || hasLeft) return;
      cacheService.set(localAuthKeys.isXKAToolTipLoaded, true);
      setIsVisible(true);
    });
    return () => {
      hasLeft = true;
      cancel();
      setIsVisible(false);
    };
  }, [isInFront]);

  const tooltip = (
    <DarkTooltip onClose={close} closeKey={ids.dashboard_flow_holding_xka_tab_tooltip_close_btn}>
      <Text
        variant="text12SB"
        color="whiteText"
        {...testID(ids.dashboard_flow_holding_xka_tab_tooltip_header)}
      >
        {t('fund_details.xka_tab_tooltip_title')}
      </Text>
      <Text variant="text12" color="whiteText" {...testID(ids.dashboard_flow_holding_xka_tab_tooltip)}>
        {t('fund_details.xka_tab_tooltip_msg')}
      </Text>
    </DarkTooltip>
  );
  return (
    <CoachMark tooltip={tooltip} arrowColor={colors.mediumDarkText} stopOnOutsideClick={false}>
      <CopilotSteps isVisible={isVisible} onCloseTooltip={close} />
      {children}
    </CoachMark>
  );
}
