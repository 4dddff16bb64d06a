import { Hono } from 'hono';
import type { FaqReply, FaqSearchReply } from '#/features/help/types';
import { bodyOf } from '../bank.ts';

const FAQ: [question: string, answer: string][] = [
  ['How do I start a SIP?', 'Open Discover, choose a fund, press Invest and say how much and on which day.'],
  [
    'How long does it take until I see my units?',
    'Units of an order placed before 2 pm are there after two business days.',
  ],
  ['How do I change my MPIN?', 'Open More, then Security & Privacy, and choose Change mPIN.'],
  [
    'Can I stop a SIP at any time?',
    'Yes. Open the Systematic Calendar, choose the SIP and press Stop. It costs nothing.',
  ],
  [
    'How do I sell a fund?',
    'Open the holding on your dashboard and press Sell. The money is in your account within three business days.',
  ],
  [
    'Why is my KYC on hold?',
    'Usually a document could not be read. The fund house can tell you what is missing.',
  ],
  [
    'Which charges do I pay?',
    'None for buying. Some funds keep an exit load when you sell early; it is shown before you confirm.',
  ],
  [
    'How do I add a nominee?',
    'Open More and choose Update Nominee. Up to three people can share your investments.',
  ],
  [
    'Can my family see my investments?',
    'Only those whose request you have accepted, and only until you leave their family.',
  ],
  [
    'How do I get my capital gains statement?',
    'Open More, then MF Reports, and choose Capital Gain/Loss Statement.',
  ],
  ['What is NAV?', 'The price of one unit of a fund. It is worked out once a day.'],
  [
    'Is my money safe?',
    'Your units belong to you and are kept by the registrar, not by the bank or the app.',
  ],
];

const entries = FAQ.map(([question, answer], index) => ({
  master_question_id: `Q-${700 + index}`,
  question,
  answer,
}));

export const faq = new Hono()
  .get('/fetch-all-questions', c =>
    c.json({ data: entries.slice(0, Number(c.req.query('limit'))) } satisfies FaqReply),
  )
  .post('/faq', async c => {
    const { input } = await bodyOf<{ input: string }>(c);
    const words = input
      .toLowerCase()
      .split(/\W+/)
      .filter(word => word.length > 2);
    return c.json({
      success: true,
      data: {
        qna_output: entries.filter(({ question, answer }) =>
          words.some(word => `${question} ${answer}`.toLowerCase().includes(word)),
        ),
      },
      default_message:
        "Not what you were looking for? Write to <a href='mailto:care@plenvia.example'>care@plenvia.example</a> and we answer within a day.",
    } satisfies FaqSearchReply);
  })
  .post('/user-intraction', c => c.json({ success: true, message: 'Thank you' }));
