import { useEffect } from 'react';
import { updateSavedRiskProfileOnLanguageChange } from '#/core/i18n/language';
import { sortedByName } from '#/core/masterData/optionRules';
import { fieldById, goalsOfferedTo, sortGoalData } from '#/core/masterData/rules';
import {
  useBusinessCalendar,
  useFetchGlobalOption,
  useGoalPlanList,
  useRiskProfiles,
  useServiceProvider,
} from '#/core/masterData/tables';
import { useStore } from '#/core/store';
import { hasAccount } from '#/core/user/account';
import { saveRiskProfileOf } from '#/core/user/userData';

/** Loads the bank's tables into the store, in the app's language. */
export function useBasicData() {
  const user = useStore(state => state.user);
  const isWomensGoalOn = useStore(state => state.isNestoraWomanEnabled);
  const { data: fundHouses } = useServiceProvider();
  const { data: globalOptions } = useFetchGlobalOption();
  const { data: profiles } = useRiskProfiles();
  const { data: goals } = useGoalPlanList();
  const { data: calendar } = useBusinessCalendar();

  // When a table can't be read, the store keeps the old one.
  useEffect(() => {
    if (!fundHouses) return;
    useStore.setState({
      amcGlobalData: sortedByName(fundHouses),
      serviceProviderLogo: fieldById(fundHouses, 'logo'),
    });
  }, [fundHouses]);

  useEffect(() => {
    if (globalOptions) useStore.setState({ globalOptionData: globalOptions });
  }, [globalOptions]);

  useEffect(() => {
    if (!profiles?.length) return;
    useStore.setState({ profiles });
    updateSavedRiskProfileOnLanguageChange(profiles);
  }, [profiles]);

  // The customer may have signed in before that list came, or only now have an account.
  useEffect(() => {
    if (!profiles || !user || !hasAccount(user)) return;
    if (!useStore.getState().savedRiskProfile) saveRiskProfileOf(user);
  }, [profiles, user]);

  useEffect(() => {
    if (!goals) return;
    const sorted = sortGoalData(goals);
    useStore.setState({
      goalPlanListApiData: sorted,
      goalLogoData: goalsOfferedTo(user, sorted, isWomensGoalOn),
      goalLogo: fieldById(goals, 'icon'),
    });
  }, [goals, user, isWomensGoalOn]);

  useEffect(() => {
    if (calendar) useStore.setState({ businessCalendarDate: calendar });
  }, [calendar]);
}
