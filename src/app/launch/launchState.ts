import { create } from 'zustand';
import type { FirstRoute } from '../lazyScreens';

/** Why the start may have to wait for the customer: a planned upgrade at the bank, or no response from it. */
type LaunchQuestion = 'upgrade' | 'noAnswer';

interface Launch {
  /** The page that replaces the phone's splash screen. Until it is set, React renders nothing. */
  firstPage?: FirstRoute;
  open?: { question: LaunchQuestion; answer: () => void };
  isComplete: boolean;
}

export const useLaunch = create<Launch>(() => ({ isComplete: false }));

/** Sets the first page, unless another one is set already. */
export const setFirstPage = (page: FirstRoute) =>
  useLaunch.setState(({ firstPage = page }) => ({ firstPage }));

/** Shows a question on the launch screen, and waits for the customer's answer. */
export const askCustomer = (question: LaunchQuestion) =>
  new Promise<void>(resolve => {
    setFirstPage('splash');
    const answer = () => {
      useLaunch.setState({ open: undefined });
      resolve();
    };
    useLaunch.setState({ open: { question, answer } });
  });
