/*
 * Holds reading matter as plain data: the weekly articles, an insurer's brochure and a form for
 * nominees. Each document is a list of parts in reading order, where a string is a paragraph and
 * an array of rows is a table with its headings in the first row. An article keeps its title apart
 * from its parts; the other two have none. Nothing is calculated: the figures in the tables and
 * those in the paragraphs around them are separate texts, so a change to one has to be carried
 * over to the other by hand.
 */
import type { Part } from '../pdf.ts';

/** The bank's weekly articles, the newest first. */
export const weeklyArticles: { title: string; parts: Part[] }[] = [
  {
    title: 'Rate cuts and your debt funds: what changes, and what doesn’t',
    parts: [
      'When the central bank lowers its rate, bonds that still pay the old one are worth more. Funds that hold long bonds feel it most, and funds that hold bills for three months hardly at all.',
      'The table shows what a fall of half a per cent does to the price of a fund, by how long its bonds run. It is a one-time gain: from then on the fund earns the lower rate.',
      [
        ['Kind of fund', 'Average maturity', 'Price after the cut'],
        ['Liquid', '4 months', '+0.1%'],
        ['Corporate bond', '3 years', '+1.4%'],
        ['Gilt', '11 years', '+3.6%'],
      ],
      'What doesn’t change is why you hold debt. Money that you need within a year belongs in a liquid fund, whatever the rate is. Money for a goal three years away can sit in corporate bonds, and ride out a cut that comes late.',
      'Moving everything into long bonds after a cut is the usual mistake. Most of the gain has been made by then, and the next surprise may go the other way.',
    ],
  },
  {
    title: 'Gold at a record: how much of it belongs in a portfolio?',
    parts: [
      'Gold pays no interest and makes no profit. It earns its place by moving when shares don’t, and it has done so in most bad years for the market.',
      'A small part is enough for that. Beyond a tenth of the portfolio gold adds more ups and downs than it takes away.',
      [
        ['Gold in the portfolio', 'Return a year', 'Worst year'],
        ['None', '12.1%', '-24%'],
        ['5 to 10%', '12.0%', '-20%'],
        ['A quarter', '11.2%', '-19%'],
      ],
      'If the rise has made your share larger than you wanted, direct new money to your other funds before you sell. It costs no tax, and takes a few months.',
    ],
  },
  {
    title: 'Five questions to ask before you stop a SIP',
    parts: [
      'Most SIPs that are stopped are stopped in a falling market, which is when they buy the most units. Before you do it, ask yourself five things.',
      [
        ['Question', 'If the answer is yes'],
        ['Has the goal changed?', 'Change the amount, not the habit'],
        ['Do I need the money now?', 'Pause for up to two months'],
        ['Is the fund behind its like for two years?', 'Switch to another fund'],
        ['Is the whole market down?', 'Leave it running'],
        ['Has the fund changed its manager or its aim?', 'Read why, then decide'],
      ],
      'A pause is often all that is needed. The app lets you leave out instalments without ending the plan, and it goes on by itself.',
    ],
  },
  {
    title: 'Large, mid or small: where the valuations stand',
    parts: [
      'Large companies trade close to their average of ten years. Mid and small ones cost more than they usually do for each rupee of profit, after three strong years.',
      [
        ['Companies', 'Price to earnings', 'Average of ten years'],
        ['Large', '21.4', '20.8'],
        ['Mid', '31.9', '26.5'],
        ['Small', '28.7', '22.1'],
      ],
      'That is no reason to leave them. It is a reason to let a SIP do the buying in place of one large sum, and to check that small companies are still the share of your portfolio that you meant them to be.',
    ],
  },
  {
    title: 'Tax-saving investments: a calendar for the year',
    parts: [
      'Tax-saving funds lock your money in for three years from each purchase. Whoever begins in April spreads the purchases over the year; whoever waits until March buys at one price, and in a hurry.',
      [
        ['Month', 'What to do'],
        ['April', 'Set the year’s amount and start a SIP'],
        ['September', 'Check what your employer counts already'],
        ['January', 'Hand in the proofs'],
        ['March', 'Top up what is missing, before the 25th'],
      ],
      'Units that were bought more than three years ago are free. You can sell them, or leave them where they are: nothing has to be done.',
    ],
  },
];

/** What an insurer hands out with every plan. */
export const brochure: Part[] = [
  'This brochure tells what the plan covers, from when, and what it costs. It is a summary: the policy itself decides. Please read what isn’t covered before you choose.',
  [
    ['Cover', 'For one person, 30 years old', 'For a family of four'],
    ['₹5 lakh', '₹540 a month', '₹1,120 a month'],
    ['₹10 lakh', '₹690 a month', '₹1,460 a month'],
    ['₹25 lakh', '₹860 a month', '₹1,890 a month'],
  ],
  'The cover begins on the day after the first payment. Accidents count from then on, illnesses after thirty days, and those that began before the cover after two years.',
  'Not covered: treatment outside India, treatment that no doctor ordered, and claims without bills.',
  'To claim, call the insurer within 24 hours of going to a hospital. In hospitals of the network the bill is settled for you; elsewhere you are paid back within fifteen days of handing in the papers.',
];

/**
 * A form to be filled in, so most of it is left blank: the two strings are labels that end in a
 * colon with nothing after it. The three empty arrays are blank rows below the headings, one for
 * each nominee. They have no cells at all, while the first row has four, so code that lays out
 * this table has to take the number of columns from the headings and can't expect rows of equal
 * length, as it could in the articles and the brochure. Without these rows the headings would have
 * nothing below them.
 */
export const nomineeForm: Part[] = [
  'Folio:',
  [['Nominee', 'Relationship', 'Date of birth', 'Share'], [], [], []],
  'Date and signature:',
];
