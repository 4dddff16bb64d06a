import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { api } from './api.ts';
import { pages } from './pages.ts';
import { switches } from './switches.ts';
import { faults } from './traffic.ts';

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

app.route('/', api);
app.use('/pages/*', faults);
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
