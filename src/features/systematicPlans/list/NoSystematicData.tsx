import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { PlanKind } from '#/bank/plans/planSettings';
import { Box } from '#/components/global/Box';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import ErrorView from '#/components/global/notices/ErrorView';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { Text } from '#/components/global/Text';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { MySipIcon } from '#/icons';
import { PLAN_TEXTS } from '../planTexts';

const { pages, cta } = analyticsKeys;

const picture = <MySipIcon />;

/** The empty state for guests. */
export function NoPlansOfGuest() {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Systematic_Calendar_Landing_Page);
  const signUp = () => {
    handleClickEvent(cta.SignUpLogIn);
    pushOnce('auth', { screen: 'signUp' });
  };
  return (
    <ErrorView
      icon={picture}
      title={t('sip_calendar.looks_like_you_dont_have_any_systematicType', {
        systematicType: t('sip_calendar.investments'),
      })}
      description={t('sip_calendar.no_systematic_method_sub_text_guest')}
      label={t('splash.login')}
      onPress={signUp}
    />
  );
}

/** The empty state if no plan matches the filter. */
export function NoPlansFound({ kind }: { kind: PlanKind }) {
  const { t } = useTranslation();
  return (
    <Box alignItems="center" padding="spacing40" gap={8}>
      {picture}
      <Text variant="text16SB" color="primaryText" textAlign="center">
        {t('sip_calendar.no_sys_found_for_applied_filters', { systematicType: t(PLAN_TEXTS[kind].plural) })}
      </Text>
      <Text variant="text14M" color="greyText" textAlign="center">
        {t('sip_calendar.please_try_selecting_for_some_other_filter_options')}
      </Text>
    </Box>
  );
}

/** The empty state for one kind of plan. It offers a SIP, and explains the other kinds. */
export function NoSystematicData({ kind }: { kind: PlanKind }) {
  return kind === 'sip' ? <NoSips /> : <NoTransfers kind={kind} />;
}

function NoSips() {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Systematic_Calendar_Landing_Page);
  const invest = () => {
    handleClickEvent(cta.StartInvesting);
    useStore.getState().setCurrentModule({ module: 'DIY', pagename: 'DIY', channel: 'DIY' });
    pushOnce('diy_journey', { screen: 'filter' });
  };
  return (
    <ErrorView
      icon={picture}
      title={t('sip_calendar.looks_like_you_dont_have_any_systematicType', {
        systematicType: t('sip_calendar.sips'),
      })}
      description={t('sip_calendar.no_systematic_method_sub_text_logged_in')}
      label={t('dashbaord.start_investing')}
      onPress={invest}
    />
  );
}

function NoTransfers({ kind }: { kind: 'stp' | 'swp' }) {
  const { t } = useTranslation();
  const [isExplained, setIsExplained] = useState(false);
  const close = () => setIsExplained(false);
  const name = t(`switch.select_goal_for_${kind}`);
  return (
    <Box flex={1} alignItems="center" justifyContent="center" padding="spacing20" gap={12}>
      {picture}
      <Text variant="text20B" color="primaryText" textAlign="center">
        {t('sip_calendar.looks_like_you_dont_have_any_systematicType', { systematicType: name })}
      </Text>
      <ClickableText variant="text14SB" color="primaryColor" onPress={() => setIsExplained(true)}>
        {t('common.know_more')}
      </ClickableText>
      <BottomModalWithSingleButton
        isVisible={isExplained}
        title={`${name} (${t(PLAN_TEXTS[kind].singular)})`}
        titleStyle={{ textAlign: 'left' }}
        description={t(`sip_calendar.${kind}_info`)}
        descriptionStyle={{ textAlign: 'left' }}
        onPress={close}
        onClose={close}
      />
    </Box>
  );
}
