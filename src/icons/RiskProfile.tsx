import { RiskProfileIcon } from './RiskProfileIcon';

/** The investment profile's picture under the name that the prompt to set one knows. */
export const RiskProfile = RiskProfileIcon;
