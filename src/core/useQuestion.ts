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
      const giveUp = () => {
        setOpen(null);
        reject(new Error(errors.LoginSessionExpired));
      };
      const callOff = mayWait && after(mayWait, giveUp);
      const answer = (chosen: Answer) => {
        if (callOff) callOff();
        setOpen(null);
        resolve(chosen);
      };
      setOpen({ question, answer });
    });
  return { open, ask };
}
