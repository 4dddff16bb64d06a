import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { SetRiskProfileCardSvg } from './art/cards';
import { TouchableComponent } from './TouchableComponent';

/** For people without a risk profile. */
export const RiskProfileCard = ({ goToRiskProfile }: { goToRiskProfile: () => void }) => (
  <TouchableComponent onPress={goToRiskProfile}>
    <SetRiskProfileCardSvg {...testID(testIds.homeScreen.set_risk_profile_card)} />
  </TouchableComponent>
);
