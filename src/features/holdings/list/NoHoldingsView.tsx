import { useTranslation } from 'react-i18next';
import ErrorView from '#/components/global/notices/ErrorView';
import { pushOnce } from '#/core/navigation/navigation';
import { exploreFunds } from '#/features/riskProfile/exploreFunds';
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
      onPress={() => pushOnce('cas')}
    />
  );
}

/** For customers without holdings: leads to the funds. */
export function NoPlenviaHoldingView() {
  const { t } = useTranslation();
  return (
    <ErrorView
      icon={<NoInvestment />}
      title={t('dashbaord.no_investments')}
      description={t('dashbaord.the_best_time_to_start_your')}
      label={t('dashbaord.start_investing')}
      onPress={exploreFunds}
    />
  );
}
