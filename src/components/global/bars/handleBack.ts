import { navigateToLanding } from '#/core/navigation/navigateToLanding';
import { goBack, goHome } from '#/core/navigation/navigation';

interface BackOptions {
  navToHome?: boolean;
  onBackPress?: () => void;
}

/** Handles Back on a screen with a header: leads home, calls the screen's own handler, or goes one step back. */
export function handleBack({ navToHome, onBackPress }: BackOptions): true {
  const leadsHome = navigateToLanding();
  if (leadsHome || navToHome) goHome();
  else if (onBackPress) onBackPress();
  else goBack();
  // The phone never closes the app from a screen that has a header.
  return true;
}
