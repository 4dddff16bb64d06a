/*
 * Builds the help page of the passbook from pairs of question and answer. This happens once, when
 * the module is loaded, so each request gets the same page.
 */
import { html } from 'hono/html';
import { page } from '../../pages.ts';

/**
 * The pairs appear on the page in this order. The html template escapes both texts, so markup in
 * them would be shown as plain characters.
 */
const ANSWERS = [
  [
    'Who can see my accounts?',
    'Only you. Your banks send your data through a licensed account aggregator, sealed on the way, after you have agreed.',
  ],
  [
    'Can anyone move money?',
    'No. What you share can be read and nothing else: no payment and no order can be made with it.',
  ],
  [
    'How do I stop sharing?',
    'Choose Revoke Consent below the list of your accounts, and then the account at Pellar. Your bank sends nothing more from then on.',
  ],
  [
    'Why is a balance of yesterday?',
    'Banks answer at their own pace. We ask again every night, and you can ask for a fresh balance yourself.',
  ],
];

/** The passbook's page of frequently asked questions. */
export const questions = page(
  'Frequently asked questions',
  ANSWERS.map(
    ([question, answer]) => html`<h2 style="font-size: 17px; margin-bottom: 4px">${question}</h2>
      <p style="margin-top: 0">${answer}</p>`,
  ),
);
