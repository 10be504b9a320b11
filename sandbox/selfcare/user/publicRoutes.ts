/*
 * Answers requests without looking up a customer: a fixed IP address, analytics events, the
 * environment settings and the texts of a language. The handlers given to serveApi return plain
 * values or throw a refusal, and leave the response to it.
 */
import { Hono } from 'hono';
import { EnvironmentConfigApi, LocalizationApi } from 'selfcareapi';
import { ConfigRoot } from 'selfcareapi/environmentConfig';
import environment from '../../config/environment.json' with { type: 'json' };
import { readBody, refusal } from '../../replies.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { anything, optional, text } from '../../shapes.ts';
import { serveApi } from '../serveApi.ts';

/** What the app asks for before anybody has a session. */
export const publicRoutes = new Hono<SandboxEnv>()
  .get('/ip-address', (c) => c.text('203.0.113.7'))
  /** An analytics event of a browser; the log of requests keeps it. */
  .post('/analytics', async (c) => {
    const client = { clientId: text, userId: optional(text), userProperties: anything };
    // Awaited although the result goes unused, so that a body refused here never reaches the 204
    // below.
    await readBody(c, { name: text, parameters: anything, ...client });
    return c.body(null, 204);
  })
  .route('/', serveApi(EnvironmentConfigApi, { envConfigGet: () => ConfigRoot.fromJson(environment) }))
  .route(
    '/',
    serveApi(LocalizationApi, {
      localizationsApplicationVersionGet({ contentLanguage = '' }, { world, headers }) {
        const texts = world.texts.get(contentLanguage);
        if (!texts) throw refusal(404);
        // The tag follows the count of texts: 120 of them for "vi" give "vi-120", inside the
        // quotes that the header's syntax requires.
        headers.set('ETag', `"${contentLanguage}-${Object.keys(texts).length}"`);
        return { texts };
      },
    }),
  );
