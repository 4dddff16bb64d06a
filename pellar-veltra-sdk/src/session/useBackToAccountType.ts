import { Navigation } from '../navigation/Navigation';
import routes from '../navigation/routes';
import { useAppContext } from '../state/AppContext';

/** Returns a function that goes back to the choice between bank and demat accounts. */
export function useBackToAccountType() {
  const { setFlow } = useAppContext();
  return () => {
    setFlow('');
    Navigation.resetStack(routes.ACCOUNT_TYPE);
  };
}
