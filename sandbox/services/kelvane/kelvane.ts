import { Hono, type MiddlewareHandler } from 'hono';
import { refuse } from '../../refusal.ts';
import { consent } from './consent.ts';
import { consentStatus } from './consentStatus.ts';
import { content } from './content.ts';
import { passbook } from './passbook.ts';
import { questions } from './questions.ts';
import { session } from './session.ts';

/** The real gateway refuses calls without a content type, even if they have no body. */
const onlyJson: MiddlewareHandler = (c, next) =>
  c.req.header('content-type')?.startsWith('application/json')
    ? next()
    : refuse(415, 'Unsupported Media Type');

/** The back-end of the two packages, the passbook and the account-aggregator consent. */
export const kelvane = new Hono()
  .get('/cms/index.html', c => c.html(questions))
  .use(onlyJson)
  .route('/cms/v1', content)
  .route('/auth', session)
  .route('/user-consent', consent)
  .route('/user-consent', consentStatus)
  .post('/user-consent/v1/initiateConsent', c => c.json({ success: true }))
  .route('/', passbook)
  .post('/support/v1/event/event-log-details', c => c.json({}))
  .post('/scheduler/v1/save-ui-logs', c => c.json({ success: true }));
