import { navigateToLanding } from '#/core/navigateToLanding';
import { goBack, goHome } from '#/core/navigation';

interface BackRule {
  navToHome?: boolean;
  onBackPress?: () => void;
}

/** What Back does on a screen with a header: home, the screen's own way, or one step back. */
export function pressBack({ navToHome, onBackPress }: BackRule): true {
  const leadsHome = navigateToLanding();
  if (leadsHome || navToHome) goHome();
  else if (onBackPress) onBackPress();
  else goBack();
  // The phone never closes the app from a screen that has a header.
  return true;
}
