/*
 * Serves the inbox of the passbook: a fixed list of notices with its categories, or two empty
 * lists. What the caller gets depends on the passbook data stored under the customer's key.
 */
import { Hono } from 'hono';
import { passbooks } from '../../data/passbooks.ts';
import { momentText, today } from '../../records/daysInIndia.ts';
import { caller } from './caller.ts';

const CATEGORIES = [
  { id: 1, categoryName: 'Balances' },
  { id: 2, categoryName: 'Consents' },
  { id: 3, categoryName: 'Offers' },
];

/**
 * The categoryId has to be an id from CATEGORIES. Ages count back from today, so a notice with 1
 * is always dated yesterday.
 */
const NOTICES: [daysAgo: number, minute: number, categoryId: number, title: string, message: string][] = [
  [1, 545, 1, 'Salary credited', '₹1,48,500 has come into your Veltra Bank account.'],
  [1, 498, 2, 'Northgate Bank is late', 'We could not update your balance today. We will try again tonight.'],
  [2, 1110, 1, 'A large payment', '₹32,000 left your Veltra Bank account for house rent.'],
  [6, 620, 2, 'A consent has ended', 'Link your Kaveri Bank account again to see its balance.'],
  [19, 700, 1, 'Your month in a glance', 'You spent less on Travel than in the month before.'],
];

export const notices = new Hono().get('/event-notification/v2/notification-messages', c => {
  // A customer without an entry in passbooks gets the empty object, so hasNotices is undefined and
  // the reply is still a success.
  const { hasNotices } = passbooks[caller(c).key] ?? {};
  return c.json({
    success: true,
    payload: {
      inboxMessages: !hasNotices
        ? []
        : NOTICES.map(([daysAgo, minute, categoryId, title, message]) => ({
            title,
            message,
            categoryId,
            triggerTime: momentText(today() - daysAgo, minute),
          })),
      inboxCategories: hasNotices ? CATEGORIES : [],
    },
  });
});
