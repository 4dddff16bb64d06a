import { useTranslation } from 'react-i18next';
import ErrorView from '#/components/global/notices/ErrorView';
import { navigate } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { CasStatementIcon, NoInvestment } from '#/icons';

/** For customers without known holdings elsewhere: offers to import a statement. */
export function NoExternalHoldingsView() {
  const { t } = useTranslation();
  return (
    <ErrorView
      icon={<CasStatementIcon />}
      title={t('home.consolidate_your_investments')}
      description={t('home.no_cas_sub_header')}
      label={t('home.generate_cas')}
      onPress={() => navigate('cas')}
    />
  );
}

/** For customers without holdings: leads to the funds. Without a risk profile, they choose one first. */
export function NoPlenviaHoldingView() {
  const { t } = useTranslation();
  const hasRiskProfile = useStore(state => Boolean(state.savedRiskProfile?.id));
  const invest = () => {
    if (hasRiskProfile) return navigate('diy_journey', { screen: 'filter' });
    navigate('risk_profile', {
      screen: 'select_risk_profile',
      params: { previousPageRedirect: { screen: 'filter', header: 'diy_journey' } },
    });
  };
  return (
    <ErrorView
      icon={<NoInvestment />}
      title={t('dashbaord.no_investments')}
      description={t('dashbaord.the_best_time_to_start_your')}
      label={t('dashbaord.start_investing')}
      onPress={invest}
    />
  );
}
