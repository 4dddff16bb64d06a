import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { bank, serviceState } from './bank.ts';
import { KYCSTATUS } from './codes.ts';
import { brochure, nomineeForm, weeklyArticles } from './data/reading.ts';
import { logoOf } from './logos.ts';
import { pdf } from './pdf.ts';
import { picture } from './pictures.ts';
import { approveAtAnumati } from './services/kelvane/consent.ts';
import { mfCentralStatements } from './services/mfCentral.ts';

const PAGES = '/pages/';
const KYC = `${PAGES}kyc.veltrabank.example`;
const IDENTITY = `${PAGES}identity.veltrabank.example`;
const ANUMATI = `${PAGES}consent.anumati.example`;

const STYLE = `
  body { margin: 24px; font: 16px/1.5 sans-serif; color: #233862 }
  h1 { font-size: 22px }
  a.button { display: block; margin: 12px 0; padding: 14px; border-radius: 8px; text-align: center;
    text-decoration: none; color: #fff; background: #1c3fca }
  a.button.quiet { color: #1c3fca; background: #e8eefe }`;

/**
 * A page reports its URL to the app, because an app in the browser can't read it. It can also send a message, which
 * works differently on phones and in browsers.
 */
export const page = (title: string, content: unknown, message?: string) => html`<!doctype html>
  <html lang="en">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <style>${raw(STYLE)}</style>
    </head>
    <body>
      <h1>${title}</h1>
      ${content}
      <script>
        parent.postMessage({ address: location.href }, '*');
        const message = ${raw(JSON.stringify(message ?? null))};
        if (message) window.ReactNativeWebView ? ReactNativeWebView.postMessage(message) : parent.postMessage(message, '*');
      </script>
    </body>
  </html>`;

/** The KYC form as HTML, as the app gets it. */
export const kycForm = ({ id, name, pan }: { id: number; name: string; pan: string }) =>
  String(
    page(
      'Your KYC',
      html`<p>${name}, PAN ending in ${pan.slice(-4)}</p>
        <a class="button" href="${KYC}/${id}/submit">Submit</a>
        <a class="button quiet" href="${KYC}/error">I can’t do this now</a>`,
    ),
  );

interface Authentication {
  /** Null until the customer has decided. */
  isApproved: boolean | null;
}

export const authenticationOf = (authCode: string) =>
  serviceState<Authentication>('authentication', authCode, () => ({ isApproved: null }));

/** The bank's own identification page, and the URLs at which it ends. */
export const authenticationPage = (authCode: string) => ({
  authCode,
  uri: `https://identity.veltrabank.example/${authCode}`,
  successUrl: `https://identity.veltrabank.example/${authCode}/yes`,
  failureUrl: `https://identity.veltrabank.example/${authCode}/no`,
});

const PDF = { 'content-type': 'application/pdf' };

/**
 * The pages that the bank and its partners show in the app. Each is served under its own URL: the app opens
 * https://www.veltrabank.example/terms, and this bank serves /pages/www.veltrabank.example/terms.
 */
export const pages = new Hono()
  .get('/kyc.veltrabank.example/:id/submit', c => {
    const customer = bank.customers.find(({ id }) => id === Number(c.req.param('id')));
    if (customer) customer.kycStatus = KYCSTATUS.done;
    return c.redirect(`${KYC}/success`);
  })
  .get('/identity.veltrabank.example/:authCode', c => {
    const url = `${IDENTITY}/${c.req.param('authCode')}`;
    return c.html(
      page(
        'Is it you?',
        html`<p>Veltra Bank asks you to confirm that you are signing up for Plenvia.</p>
          <a class="button" href="${url}/yes">Yes, it is me</a>
          <a class="button quiet" href="${url}/no">No</a>`,
      ),
    );
  })
  .get('/identity.veltrabank.example/:authCode/:answer', c => {
    authenticationOf(c.req.param('authCode')).isApproved = c.req.param('answer') === 'yes';
    return c.html(page('Thank you', html`<p>You can go back to Plenvia.</p>`));
  })
  .get('/consent.anumati.example/:handle', c => {
    const url = `${ANUMATI}/${c.req.param('handle')}`;
    return c.html(
      page(
        'Share your accounts',
        html`<p>Veltra Bank asks to see your accounts at State Union Bank for five years.</p>
          <a class="button" href="${url}/onSuccess">I agree</a>
          <a class="button quiet" href="${url}/onConsentRejected">I don’t agree</a>
          <a class="button quiet" href="${url}/onCancel">Not now</a>`,
      ),
    );
  })
  .get('/consent.anumati.example/:handle/:outcome{on(Success|Error|Cancel|ConsentRejected)}', c => {
    const { handle, outcome } = c.req.param();
    if (outcome === 'onSuccess') approveAtAnumati(handle);
    return c.html(page('Thank you', html`<p>You will be back in Plenvia in a moment.</p>`, outcome));
  })
  .get('/www.veltrabank.example/forms/:name', c => c.body(pdf('Nominee update form', nomineeForm), 200, PDF))
  .get('/www.veltrabank.example/pictures/:folder/:name{.+\\.svg}', c =>
    c.body(picture(c.req.param('folder'), c.req.param('name').slice(0, -4)), 200, {
      'content-type': 'image/svg+xml',
    }),
  )
  .get('/www.veltrabank.example/logos/:name{.+\\.png}', c => {
    const logo = logoOf(c.req.param('name').slice(0, -4), c.req.query('shape') === 'wide');
    return c.body(new Uint8Array(logo), 200, { 'content-type': 'image/png' });
  })
  .get('/www.veltrabank.example/articles/:name{\\d+\\.pdf}', c => {
    const { title, parts } =
      weeklyArticles[Number.parseInt(c.req.param('name'), 10) - 1] ?? weeklyArticles[0];
    return c.body(pdf(title, parts), 200, PDF);
  })
  .get('/files.veltrabank.example/brochures/:name{.+\\.pdf}', c =>
    c.body(pdf(c.req.param('name').slice(0, -4).replaceAll('-', ' '), brochure), 200, PDF),
  )
  .route('/statements.mfcentral.example', mfCentralStatements)
  .get('/:host/*', c => {
    const name = c.req.path.split('/').at(-1)?.replaceAll('-', ' ') ?? '';
    const title = name.charAt(0).toUpperCase() + name.slice(1);
    return c.html(page(title, html`<p>This page of ${c.req.param('host')} stands in for the real one.</p>`));
  });
