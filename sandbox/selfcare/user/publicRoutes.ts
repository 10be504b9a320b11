import { Hono } from 'hono';
import { EnvironmentConfigApi, LocalizationApi } from 'selfcareapi';
import { ConfigRoot } from 'selfcareapi/environmentConfig';
import environment from '../../config/environment.json' with { type: 'json' };
import { refusal } from '../../replies.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { serveApi } from '../serveApi.ts';

/** What the app asks for before anybody has a session. */
export const publicRoutes = new Hono<SandboxEnv>()
  .get('/ip-address', (c) => c.text('203.0.113.7'))
  .route('/', serveApi(EnvironmentConfigApi, { envConfigGet: () => ConfigRoot.fromJson(environment) }))
  .route(
    '/',
    serveApi(LocalizationApi, {
      localizationsApplicationVersionGet({ contentLanguage = '' }, { world, headers }) {
        const texts = world.texts.get(contentLanguage);
        if (!texts) throw refusal(404);
        headers.set('ETag', `"${contentLanguage}-${Object.keys(texts).length}"`);
        return { texts };
      },
    }),
  );
