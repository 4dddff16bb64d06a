import { create } from 'zustand';
import type { FirstRoute } from '../laterScreens';

/** What the start may have to stop for: news of an upgrade of the bank, or a bank that can't be reached. */
type LaunchQuestion = 'upgrade' | 'noAnswer';

interface Launch {
  /** The page that the phone's own logo gives way to. Until it is known React draws none. */
  firstPage?: FirstRoute;
  open?: { question: LaunchQuestion; answer: () => void };
  /** The launch screen has nothing more to wait for. */
  isOver: boolean;
}

export const useLaunch = create<Launch>(() => ({ isOver: false }));

/** Has the first page drawn, unless another one came before. */
export const beginWith = (page: FirstRoute) => useLaunch.setState(({ firstPage = page }) => ({ firstPage }));

/** Waits for the customer's answer, on the launch screen. */
export const ask = (question: LaunchQuestion) =>
  new Promise<void>(resolve => {
    beginWith('splash');
    const answer = () => {
      useLaunch.setState({ open: undefined });
      resolve();
    };
    useLaunch.setState({ open: { question, answer } });
  });
