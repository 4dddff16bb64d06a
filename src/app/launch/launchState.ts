import { create } from 'zustand';
import type { InitialRoute } from '../lazyScreens';

/** Why the start may have to wait for the customer: a planned upgrade at the bank, or no response from it. */
type LaunchQuestion = 'upgrade' | 'noAnswer';

interface Launch {
  /** The page that replaces the phone's splash screen. Until it is set, React renders nothing. */
  initialRoute?: InitialRoute;
  open?: { question: LaunchQuestion; answer: () => void };
  isComplete: boolean;
}

export const useLaunch = create<Launch>(() => ({ isComplete: false }));

/** Sets the initial route, unless there is one already. */
export const setInitialRoute = (route: InitialRoute) =>
  useLaunch.setState(({ initialRoute = route }) => ({ initialRoute }));

/** Shows a question on the launch screen, and waits for the customer's answer. */
export const askCustomer = (question: LaunchQuestion) =>
  new Promise<void>(resolve => {
    setInitialRoute('splash');
    const answer = () => {
      useLaunch.setState({ open: undefined });
      resolve();
    };
    useLaunch.setState({ open: { question, answer } });
  });
