import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { type WebSocket, WebSocketServer } from 'ws';
import { aggregator } from './aggregator/aggregator.ts';
import { connect } from './aggregator/connection.ts';
import { api } from './api.ts';
import { answerBriefly } from './briefReplies.ts';
import { pages } from './pages.ts';
import { switches } from './switches.ts';
import { faults } from './traffic.ts';

const app = new Hono();

app.use(
  cors({
    // Allows any origin by its name: the aggregator's cookies aren't sent to a wildcard.
    origin: origin => origin,
    credentials: true,
    allowHeaders: [
      'source',
      'version',
      'Accept-Language',
      'locale',
      'authorization',
      'uniqueId',
      'content-type',
      'x-auth-kelvane',
      'x-refresh-kelvane',
    ],
    allowMethods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE', 'OPTIONS'],
    exposeHeaders: ['expired-token', 'date', 'x-set-cookie'],
  }),
);

app.route('/sandbox', switches);

app.route('/', api);
app.route('/consentapi', aggregator);
app.use('/pages/*', faults);
app.route('/pages', pages);

// The app's files. For all other paths, the app itself is served.
const dist = process.env.DIST ?? './dist';
/** After an update, browsers would show the old page for a while. The other files get new names when they change. */
const onFound = (path: string, c: Context) => {
  if (path.endsWith('index.html')) c.header('Cache-Control', 'no-cache');
};
app.use(serveStatic({ root: dist, onFound }));
app.get('*', serveStatic({ path: `${dist}/index.html`, onFound }));

/** The account aggregator uses a WebSocket. */
const sockets = new WebSocketServer({ noServer: true });

function acceptSocket(socket: WebSocket, cookie = '') {
  const connection = connect(cookie, {
    send: frame => socket.send(frame),
    close: () => socket.close(),
  });
  if (!connection) return socket.close();
  socket.on('message', frame => connection.handleMessage(String(frame)));
  socket.on('close', connection.end);
}

/** Starts the sandbox on a port (0 for any free one), and returns its URL. */
export function startBank(port: number) {
  answerBriefly();
  return new Promise<{ url: string; close: () => void }>((resolve, reject) => {
    const server = serve({ fetch: app.fetch, port }, ({ port: taken }) =>
      resolve({ url: `http://localhost:${taken}`, close: () => server.close() }),
    );
    server.on('error', reject);
    server.on('upgrade', (request: IncomingMessage, stream: Duplex, head: Buffer) => {
      if (request.url !== '/consentapi') return stream.destroy();
      sockets.handleUpgrade(request, stream, head, socket => acceptSocket(socket, request.headers.cookie));
    });
  });
}
