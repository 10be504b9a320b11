import { Hono } from 'hono';
import { encodeQR } from 'qr';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { page } from './page.ts';

/** What a merchant's QR code says. The app's own link is inside, written for an address twice. */
export function orderCode(transactionId: string): string {
  const order = new URLSearchParams({
    channel: 'KIVO',
    transid: transactionId,
    partnercusid: 'KH001',
    sourcesystem: 'POS',
  });
  const code = new URL('https://link.tiro.example/order');
  code.searchParams.set('af_dp', encodeURIComponent(`tiro://qr?${order}`));
  return code.href;
}

/** The till of a shop, to be scanned from another screen. */
export const shopPage = new Hono<SandboxEnv>().get('/shop/:transactionId', (c) => {
  const code = encodeQR(orderCode(c.req.param('transactionId')), 'svg');
  return c.html(page('Gia dụng Nhà Mình', code));
});
