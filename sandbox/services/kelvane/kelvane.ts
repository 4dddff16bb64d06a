import { Hono } from 'hono';
import { consent } from './consent.ts';
import { content } from './content.ts';
import { passbook } from './passbook.ts';

/** The back-end of the two packages, the passbook and the account-aggregator consent. */
export const kelvane = new Hono()
  .route('/cms/v1', content)
  .route('/user-consent', consent)
  .route('/', passbook)
  .post('/support/v1/event/event-log-details', c => c.json({}));
