import { useState } from 'react';
import { after } from '../clock';
import { errors } from '../errors';

interface Open<Question, Answer> {
  question: Question;
  answer: (answer: Answer) => void;
}

/**
 * An awaitable dialog, such as a confirmation dialog: `await ask(question)` pauses a function until the customer has
 * answered. The screen shows `open`, which contains the question and takes the answer. A question that stays open for
 * longer than `timeout` milliseconds is closed, and `ask` rejects.
 */
export function useAsyncDialog<Question, Answer = void>(timeout?: number) {
  const [open, setOpen] = useState<Open<Question, Answer> | null>(null);
  const ask = (question: Question) =>
    new Promise<Answer>((resolve, reject) => {
      // A late answer to an earlier question leaves the next one open.
      const close = () => setOpen(current => (current === dialog ? null : current));
      const giveUp = () => {
        close();
        reject(new Error(errors.LoginSessionExpired));
      };
      const cancel = timeout && after(timeout, giveUp);
      const answer = (chosen: Answer) => {
        if (cancel) cancel();
        close();
        resolve(chosen);
      };
      const dialog = { question, answer };
      setOpen(dialog);
    });
  return { open, ask };
}
