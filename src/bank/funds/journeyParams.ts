import type { InvestmentParams } from './types';

const only =
  <Name extends keyof InvestmentParams>(...names: Name[]) =>
  (params: InvestmentParams) =>
    Object.fromEntries(names.map(name => [name, params[name]])) as Pick<InvestmentParams, Name>;

// The list of funds, a fund's page and the cart lead to one another in any order. So each names what it hands on:
// otherwise the next one would get what only concerned the last one, such as the fund that was tapped there.

/** What the funds are for, and where the customer came from. */
export const journeyParams = only(
  'flowName',
  'fromModel',
  'isSelfJourney',
  'newGoalData',
  'selectedGoal',
  'subGoal',
  'preLoginJourney',
  'flowFromAnalytics',
  'flowFromDashboard',
  'flowFromNfo',
  'isDeepLink',
);

/** Which funds the list shows. */
export const listingParams = only(
  'bannerType',
  'bannerLabel',
  'mfSearchKeyword',
  'mutualFundsMinSIPAmount',
  'instrumentCategoryId',
  'instrumentAssetId',
  'instrumentRecommendationType',
);

/** The goal or basket to which the list adds funds. */
export const basketParams = only(
  'goalItemId',
  'goal_name',
  'basketId',
  'addSchemes',
  'riskProfileId',
  'tenureId',
  'goalSipAmount',
  'goalLumpsumAmount',
);
