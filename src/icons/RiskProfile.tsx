import { RiskProfileIcon } from './RiskProfileIcon';

/** The investment profile's picture, under the name that the prompt to set a profile uses. */
export const RiskProfile = RiskProfileIcon;
