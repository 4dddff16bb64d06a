import dayjs from 'dayjs';
import { Hono } from 'hono';
import type { TopOfMindPayload } from '#/features/articles/types';

const TITLES = [
  'Rate cuts and your debt funds: what changes, and what doesn’t',
  'Gold at a record: how much of it belongs in a portfolio?',
  'Five questions to ask before you stop a SIP',
  'Large, mid or small: where the valuations stand',
  'Tax-saving investments: a calendar for the year',
];
export const articleTitle = (id: number) => TITLES[id - 1] ?? TITLES[0];

/** The bank's weekly articles. */
export const articles = new Hono().get('/fetch-all', c =>
  c.json({
    pageParams: { discovery_page_subheading: 'Weekly reads from the analysts of Veltra Bank' },
    signedUrls: TITLES.map((title, weeksAgo) => ({
      id: weeksAgo + 1,
      title,
      feedDate: dayjs().subtract(weeksAgo, 'week').format('DD-MM-YYYY'),
      isNew: weeksAgo === 0,
      badge: weeksAgo === 2 ? 'Most read' : undefined,
      url: `https://www.veltrabank.example/articles/${weeksAgo + 1}.pdf`,
    })),
  } satisfies TopOfMindPayload),
);
