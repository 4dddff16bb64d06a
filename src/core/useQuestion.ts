import { useState } from 'react';
import { after } from './clock';
import { errors } from './errors';

interface Open<Question, Answer> {
  question: Question;
  answer: (answer: Answer) => void;
}

/**
 * Lets a course of steps stop and ask the customer: `ask` shows a question and waits for its answer, which the
 * screen takes through `open`. A question that is left alone for longer than it may be closes, and fails.
 */
export function useQuestion<Question, Answer = void>(mayWait?: number) {
  const [open, setOpen] = useState<Open<Question, Answer> | null>(null);
  const ask = (question: Question) =>
    new Promise<Answer>((resolve, reject) => {
      // A late answer to an earlier question leaves the next one open.
      const close = () => setOpen(now => (now === own ? null : now));
      const giveUp = () => {
        close();
        reject(new Error(errors.LoginSessionExpired));
      };
      const callOff = mayWait && after(mayWait, giveUp);
      const answer = (chosen: Answer) => {
        if (callOff) callOff();
        close();
        resolve(chosen);
      };
      const own = { question, answer };
      setOpen(own);
    });
  return { open, ask };
}
