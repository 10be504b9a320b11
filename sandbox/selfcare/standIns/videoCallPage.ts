import { Hono } from 'hono';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { escaped, page } from './page.ts';

/** By the numbers of the SDK for video calls. */
const endings = [
  ['601', 'Xác minh thành công'],
  ['602', 'Không xác minh được'],
  ['600', 'Không có nhân viên trực'],
  ['603', 'Từ chối cuộc gọi'],
  ['605', 'Mất kết nối'],
] as const;

/** Stands in for the SDK, and for the agent. Whoever asked last whether somebody is there is on the line. */
export const videoCallPage = new Hono<SandboxEnv>()
  .get('/video-call', (c) => {
    const returnUrl = c.req.query('returnUrl') ?? '';
    if (!/^https?:/.test(returnUrl)) return c.notFound();
    const buttons = endings.map(([code, label]) => `<button name="result" value="${code}">${label}</button>`);
    const way = `<input type="hidden" name="returnUrl" value="${escaped(returnUrl)}">`;
    return c.html(page('Cuộc gọi video', `<form action="/video-call/end">${way}${buttons.join('')}</form>`));
  })
  .get('/video-call/end', (c) => {
    const { returnUrl = '', result = '' } = c.req.query();
    if (result === '601') for (const card of c.var.world.selfcare.cardsOnCall) card.isFullyKnown = true;
    return c.redirect(`${returnUrl}?result=${encodeURIComponent(result)}`);
  });
