import { journey } from '#/components/global/journey';
import { UntaggedInvestment } from './UntaggedInvestment';

export const UntaggedInvestJourney = journey<'untagged_journey'>({ untagged_investment: UntaggedInvestment });
