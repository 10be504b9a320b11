/*
 * Assembles one Hono app from middleware and route groups, all working on a shared in-memory
 * world, and can serve it on the loopback address. Hono tries handlers in the order they are
 * registered, so that order is part of the behaviour. What the front page, the message stream and
 * the controls answer never gets as far as `answerOnce`, `logRequests` or `injectFaults`, and what
 * is answered above `authorise` does without it. A caller either uses `fetch` directly or calls
 * `listen` and later closes what it got.
 */
import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { codeService } from './codes/codeService.ts';
import { answerOnce } from './control/answerOnce.ts';
import { controls } from './control/controls.ts';
import { injectFaults } from './control/faults.ts';
import { frontPage } from './control/frontPage.ts';
import { logRequests } from './control/requestLog.ts';
import { flagService } from './flags/flagService.ts';
import { authorise } from './identity/authorise.ts';
import { identityService } from './identity/identityService.ts';
import { tokenEndpoint } from './identity/tokenEndpoint.ts';
import { mediaRoutes } from './media/mediaRoutes.ts';
import { siteDocuments } from './media/siteDocuments.ts';
import { messageStream } from './messaging/messageStream.ts';
import { pushService } from './messaging/pushService.ts';
import { malformed, malformedHeader } from './replies.ts';
import type { SandboxEnv } from './SandboxEnv.ts';
import { selfcareService } from './selfcare/selfcareService.ts';
import { billsPage } from './selfcare/standIns/billsPage.ts';
import { chatPage } from './selfcare/standIns/chatPage.ts';
import { mandatePage } from './selfcare/standIns/mandatePage.ts';
import { pictureRoutes } from './selfcare/standIns/pictureRoutes.ts';
import { providerPage } from './selfcare/standIns/providerPage.ts';
import { shopPage } from './selfcare/standIns/shopPage.ts';
import { statementsPage } from './selfcare/standIns/statementsPage.ts';
import { videoCallPage } from './selfcare/standIns/videoCallPage.ts';
import { publicRoutes } from './selfcare/user/publicRoutes.ts';
import { createWorld } from './World.ts';

export interface RunningSandbox {
  readonly url: string;
  close(): Promise<void>;
}

const isLocal = (origin: string) => {
  const host = URL.canParse(origin) ? new URL(origin).hostname : '';
  return ['localhost', '127.0.0.1', '[::1]'].includes(host);
};

/** `complain` hears of calls that no correct client makes, and of those that have no answer yet. */
export function createSandbox(complain: (complaint: string) => void = () => {}) {
  let world = createWorld();
  const reset = () => {
    // Puts a new object in place instead of emptying the old one, so a request under way keeps the
    // world it began with. The listeners move over, or those already registered would hear nothing
    // after a reset.
    world = { ...createWorld(), listeners: world.listeners };
  };
  const app = new Hono<SandboxEnv>()
    .use(cors({ origin: (origin) => (isLocal(origin) ? origin : null), exposeHeaders: ['*'], maxAge: 600 }))
    .use(async (c, next) => {
      const origin = c.req.header('Origin');
      // CORS headers only keep a page from reading the answer; the request itself would still have
      // its effect. A request without an `Origin` passes, as command-line clients send none.
      if (origin && !isLocal(origin)) return c.json({ message: 'Pages from elsewhere are not served' }, 403);
      c.set('world', world);
      await next();
      // Readable only after `next`, when the final response exists, whichever handler made it.
      const complaint = c.res.headers.get(malformedHeader);
      if (complaint) complain(`${c.req.method} ${c.req.path}: ${complaint}`);
    })
    .route('/', frontPage)
    .route('/', messageStream)
    .route('/sandbox', controls(reset))
    .use(answerOnce)
    .use(logRequests)
    .use(injectFaults)
    .route('/', tokenEndpoint)
    .route('/', publicRoutes)
    .route('/', pictureRoutes)
    .route('/media', mediaRoutes)
    .route('/', siteDocuments)
    .route('/', mandatePage)
    .route('/', statementsPage)
    .route('/', providerPage)
    .route('/', billsPage)
    .route('/', shopPage)
    .route('/', videoCallPage)
    .route('/', chatPage)
    .route('/flag-service/api/v1', flagService)
    .use(authorise)
    .route('/', identityService)
    .route('/', codeService)
    .route('/', pushService)
    .route('/', selfcareService);
  // Runs when no route has answered, so `authorise` comes first and may reply before it.
  app.notFound(() => malformed('no such endpoint', undefined, 404).getResponse());

  return {
    fetch: app.fetch,
    /** Port 0 takes any free one. Only this machine can reach the server. */
    listen: (port = 0) =>
      new Promise<RunningSandbox>((resolve, reject) => {
        const server = serve({ fetch: app.fetch, hostname: '127.0.0.1', port }, (address: AddressInfo) =>
          resolve({
            url: `http://127.0.0.1:${address.port}`,
            // Closing first stops new connections, then drops the open ones; the promise resolves
            // when none is left.
            close: () =>
              new Promise((closed) => {
                server.close(() => closed());
                // Browsers that wait for messages would keep it open.
                if ('closeAllConnections' in server) server.closeAllConnections();
              }),
          }),
        );
        // A port that cannot be bound is reported by this event, not thrown by `serve`. Without
        // the listener the error would go uncaught and the promise stay pending.
        server.once('error', (error: NodeJS.ErrnoException) =>
          reject(
            error.code === 'EADDRINUSE'
              ? new Error(`Port ${port} is taken: is the app served by another npm start?`)
              : error,
          ),
        );
      }),
  };
}
