import { Hono } from 'hono';
import { bank } from './bank.ts';
import { refuse } from './refusal.ts';
import { accountOpening } from './services/accountOpening.ts';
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
import { traffic } from './traffic.ts';

/** All that the app asks of the bank. The server answers the browser with it, and Jest the screens' tests. */
export const api = new Hono().basePath('/api');

api.use(traffic);
api.route('/UserManagement', session);
api.route('/UserManagement', identity);
api.route('/UserManagement', accountOpening);
api.route('/UserManagement/AppUser', signUp);
api.route('/UserManagement/Device', device);
api.route('/UserManagement/Ekyc', ekyc);
api.route('/UserManagement/PreLoginUser', preLogin);
api.route('/UserManagement/Account', bankAccounts);
api.route('/UserManagement/AppUser', family);
api.route('/UserManagement/AppUser', authentication);
api.route('/UserManagement', partners);
api.route('/MasterData', masterData);
api.route('/Reporting', reporting);
api.route('/OrderExecution/Goal', goals);
api.route('/OrderExecution/Cart', cart);
api.route('/Transaction/rebalancing', rebalancing);
api.route('/Transaction/CasRequest', statementImport);
api.route('/insurance-service/file', articles);
api.get('/documents/:collection/:name', c => {
  const document = bank.documents[c.req.param('name')];
  return document ? c.json(document) : c.json({}, 404);
});
api.all('*', c => refuse(404, `The sandbox bank has no answer to ${c.req.method} ${c.req.path}.`));
