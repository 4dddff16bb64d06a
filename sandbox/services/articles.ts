import dayjs from 'dayjs';
import { Hono } from 'hono';
import type { TopOfMindPayload } from '#/features/articles/types';
import { weeklyArticles } from '../data/reading.ts';

/** The bank's weekly articles. */
export const articles = new Hono().get('/fetch-all', c =>
  c.json({
    pageParams: { discovery_page_subheading: 'Weekly reads from the analysts of Veltra Bank' },
    signedUrls: weeklyArticles.map(({ title }, weeksAgo) => ({
      id: weeksAgo + 1,
      title,
      feedDate: dayjs().subtract(weeksAgo, 'week').format('DD-MM-YYYY'),
      isNew: weeksAgo === 0,
      badge: weeksAgo === 2 ? 'Most read' : undefined,
      url: `https://www.veltrabank.example/articles/${weeksAgo + 1}.pdf`,
    })),
  } satisfies TopOfMindPayload),
);
