import { Hono } from 'hono';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { picture, qrPicture, tile } from './picture.ts';

const headers = { 'Content-Type': 'image/png', 'Cache-Control': 'max-age=86400' };

/** In place of the pictures and map tiles that other servers keep. */
export const pictureRoutes = new Hono<SandboxEnv>()
  .get('/image/:id/', ({ req }) => {
    const id = req.param('id');
    return new Response(id.startsWith('qr-') ? qrPicture(id) : picture(id), { headers });
  })
  .get('/tiles/:zoom/:x/:y', () => new Response(tile(), { headers }));
