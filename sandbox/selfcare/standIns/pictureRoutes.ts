/*
 * Answers requests for pictures and map tiles with drawings made on the spot. An id is tried
 * against the known SVG drawings; failing that, or when the client puts PNG first, a PNG is
 * computed from the id. So an unknown id still gets a picture, not a 404.
 */
import { Hono } from 'hono';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import articles from '../content/articles.json' with { type: 'json' };
import { voucherPicture } from '../vouchers/voucherPicture.ts';
import { answerPicture } from './answerPicture.ts';
import { coverPicture } from './coverPicture.ts';
import { goodsPicture, isGoods } from './goodsPicture.ts';
import { picture, qrPicture, tile } from './picture.ts';
import { promotionPicture } from './promotionPicture.ts';
import { isTopic, topicPicture } from './topicPicture.ts';

/**
 * Drawn once, when the module loads. A promotion has two entries, its id and the id with "-en",
 * which differ in the title but share the highlight.
 */
const promotions = new Map(
  articles.promotions.flatMap((it) => [
    [it.id, promotionPicture(it.title, it.highlight)],
    [`${it.id}-en`, promotionPicture(it.en.title, it.highlight)],
  ]),
);

const headers = { 'Content-Type': 'image/png', 'Cache-Control': 'max-age=86400' };

/**
 * The two guards come first because their drawing functions accept known ids only. The others
 * return undefined to pass an id on.
 */
function drawingOf(id: string): string | undefined {
  if (isGoods(id)) return goodsPicture(id);
  if (isTopic(id)) return topicPicture(id);
  return promotions.get(id) ?? answerPicture(id) ?? coverPicture(id) ?? voucherPicture(id);
}

/** In place of the pictures and map tiles that other servers keep. */
export const pictureRoutes = new Hono<SandboxEnv>()
  .get('/image/:id/', ({ req }) => {
    const id = req.param('id');
    const drawing = drawingOf(id);
    // Phones ask for PNG first, and draw nothing else.
    if (drawing && !req.header('accept')?.startsWith('image/png')) {
      // The type stands after the spread so that it replaces image/png while the day of caching
      // stays.
      return new Response(drawing, { headers: { ...headers, 'Content-Type': 'image/svg+xml' } });
    }
    return new Response(id.startsWith('qr-') ? qrPicture(id) : picture(id), { headers });
  })
  .get('/tiles/:zoom/:x/:y', () => new Response(tile(), { headers }));
