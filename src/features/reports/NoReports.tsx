import { useTranslation } from 'react-i18next';
import ErrorView from '#/components/global/notices/ErrorView';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { goBack, pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { EmptyReportIcon } from '#/icons';

const ids = testIds.reportsFlow.reportsFlowLandingScreen.preLoginFlow;

/** For guests, and for customers without any holdings to report on. */
export function NoReports({ page, channel }: { page: string; channel?: string }) {
  const { t } = useTranslation();
  const isSignedIn = useStore(state => Boolean(state.user?.id));
  const { handleClickEvent } = useHandleAdobeEvents(page, channel);
  const proceed = () => {
    handleClickEvent(analyticsKeys.cta.SignUpLogIn);
    if (isSignedIn) goBack();
    else pushOnce('auth', { screen: 'signUp' });
  };
  return (
    <ErrorView
      icon={<EmptyReportIcon {...testID(ids.image)} />}
      title={t('common.no_reports_title')}
      titleKey={ids.title}
      description={t('common.no_reports_desc')}
      descriptionKey={ids.des}
      label={t(isSignedIn ? 'common.okay' : 'splash.login')}
      buttonKey={ids.btn}
      onPress={proceed}
    />
  );
}
