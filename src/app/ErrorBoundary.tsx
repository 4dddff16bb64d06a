import { Component, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import ErrorView from '#/components/global/notices/ErrorView';
import { reportRenderError } from '#/core/analytics/crash';
import { useStore } from '#/core/store';
import { MaintenanceIcon } from '#/icons';
import { dropInitialLink } from '#/platform/links';
import { restartApp } from '#/platform/restart';
import { useError } from './ErrorContext';

const MAINTENANCE = 'We shall be back before';

/**
 * The error boundary around the app. A notice replaces the app when a screen fails to render, and while the bank is
 * down for maintenance.
 */
export function ErrorBoundary({ children }: { children: ReactNode }) {
  const { error, setError } = useError();
  if (error) return <AppNotice message={error.message ?? ''} />;
  const report = (failure: Error) => {
    reportRenderError(failure);
    setError(failure);
  };
  return <Catcher onError={report}>{children}</Catcher>;
}

/** React reports errors in children to class components only. */
class Catcher extends Component<{ onError: (error: Error) => void; children: ReactNode }> {
  override componentDidCatch(error: Error) {
    this.props.onError(error);
  }

  override render() {
    return this.props.children;
  }
}

function restart() {
  // If the link that started the app is still waiting, it opens after the restart. Otherwise its page would open again,
  // even if that is the one that has failed.
  if (!useStore.getState().deepLinkStatus) dropInitialLink();
  restartApp();
}

function AppNotice({ message }: { message: string }) {
  const { t } = useTranslation();
  const isMaintenance = message.includes(MAINTENANCE);
  return (
    <ErrorView
      icon={<MaintenanceIcon />}
      title={t(
        isMaintenance ? 'common.maintenance_underway' : 'account_postlogin.oh_no_somethings_went_wrong',
      )}
      description={
        isMaintenance
          ? [t('common.maintenance_underway_content'), message, t('common.maintenance_thanks_content')].join(
              '\n',
            )
          : t('common.errors.working_on_fix')
      }
      label={t('account_postlogin.try_again')}
      onPress={restart}
    />
  );
}
