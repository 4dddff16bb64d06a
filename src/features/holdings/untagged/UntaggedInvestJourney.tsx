import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { UntaggedInvestment } from './UntaggedInvestment';

export const UntaggedInvestJourney = createJourneyNavigator<'untagged_journey'>({
  untagged_investment: UntaggedInvestment,
});
