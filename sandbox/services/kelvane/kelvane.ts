import { Hono } from 'hono';
import { consent } from './consent.ts';
import { consentStatus } from './consentStatus.ts';
import { content } from './content.ts';
import { passbook } from './passbook.ts';
import { questions } from './questions.ts';
import { session } from './session.ts';

/** The back-end of the two packages, the passbook and the account-aggregator consent. */
export const kelvane = new Hono()
  .get('/cms/index.html', c => c.html(questions))
  .route('/cms/v1', content)
  .route('/auth', session)
  .route('/user-consent', consent)
  .route('/user-consent', consentStatus)
  .route('/', passbook)
  .post('/support/v1/event/event-log-details', c => c.json({}))
  .post('/scheduler/v1/save-ui-logs', c => c.json({ success: true }));
