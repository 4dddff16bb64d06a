// Functions for navigation that nothing in this repository uses. They stay because others know their names.
import { getCurrentRoute, goBack, navigationRef } from '../navigation/navigation';

export function goBack2() {
  goBack();
  goBack();
}

export const onNavStateChange = getCurrentRoute;

export const getNavigationState = () => navigationRef.current?.getState();
