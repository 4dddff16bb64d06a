import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { bank } from './bank.ts';
import { pages } from './pages.ts';
import { refuse } from './refusal.ts';
import { articles } from './services/articles.ts';
import { authentication } from './services/authentication.ts';
import { bankAccounts } from './services/bankAccounts.ts';
import { cart } from './services/cart.ts';
import { device } from './services/device.ts';
import { ekyc } from './services/ekyc.ts';
import { family } from './services/family.ts';
import { goals, rebalancing } from './services/goals.ts';
import { identity } from './services/identity.ts';
import { masterData } from './services/masterData.ts';
import { partners } from './services/partners.ts';
import { preLogin } from './services/preLogin.ts';
import { reporting } from './services/reporting.ts';
import { session } from './services/session.ts';
import { signUp } from './services/signUp.ts';
import { statementImport } from './services/statementImport.ts';
import { switches } from './switches.ts';
import { traffic } from './traffic.ts';

const app = new Hono();

app.use(
  cors({
    origin: '*',
    allowHeaders: [
      'source',
      'version',
      'Accept-Language',
      'locale',
      'authorization',
      'uniqueId',
      'content-type',
    ],
    allowMethods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE', 'OPTIONS'],
    exposeHeaders: ['expired-token', 'date'],
  }),
);

app.route('/sandbox', switches);

// The bank's services.
const services = new Hono();
services.use(traffic);
services.route('/UserManagement', session);
services.route('/UserManagement', identity);
services.route('/UserManagement/AppUser', signUp);
services.route('/UserManagement/Device', device);
services.route('/UserManagement/Ekyc', ekyc);
services.route('/UserManagement/PreLoginUser', preLogin);
services.route('/UserManagement/Account', bankAccounts);
services.route('/UserManagement/AppUser', family);
services.route('/UserManagement/AppUser', authentication);
services.route('/UserManagement', partners);
services.route('/MasterData', masterData);
services.route('/Reporting', reporting);
services.route('/OrderExecution/Goal', goals);
services.route('/OrderExecution/Cart', cart);
services.route('/Transaction/rebalancing', rebalancing);
services.route('/Transaction/CasRequest', statementImport);
services.route('/insurance-service/file', articles);
services.get('/documents/:collection/:name', c => {
  const document = bank.documents[c.req.param('name')];
  return document ? c.json(document) : c.json({}, 404);
});
services.all('*', c => refuse(404, `The sandbox bank has no answer to ${c.req.method} ${c.req.path}.`));
app.route('/api', services);
app.route('/pages', pages);

// The app itself; an address that is no file is a page of the app.
const dist = process.env.DIST ?? './dist';
app.use(serveStatic({ root: dist }));
app.get('*', serveStatic({ path: `${dist}/index.html` }));

/** Opens the bank on a port (0: any free one) and says where it is. */
export function openBank(port: number) {
  return new Promise<{ url: string; close: () => void }>((resolve, reject) => {
    const server = serve({ fetch: app.fetch, port }, ({ port: taken }) =>
      resolve({ url: `http://localhost:${taken}`, close: () => server.close() }),
    );
    server.on('error', reject);
  });
}
