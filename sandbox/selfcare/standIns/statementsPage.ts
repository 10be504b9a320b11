/*
 * Plays a firm that reads bank statements: one page offers the possible endings, and the end route
 * writes the chosen one into the analysis and sends the customer back. The analysis is found by
 * its code in the world, so whoever reads it there sees the new status and the time at which it is
 * ready.
 */
import { Hono } from 'hono';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { now } from '../../World.ts';
import type { BankAnalysis } from '../payments/accountChecks.ts';
import { escaped, page } from './page.ts';

/** What the customer can do there, and how many seconds the firm takes for it. */
const endings: Readonly<
  Record<string, readonly [label: string, status: BankAnalysis['status'], seconds: number]>
> = {
  read: ['Gửi sao kê', 'verified', 0],
  late: ['Gửi sao kê, chờ xem xét', 'verified', 5],
  incomplete: ['Gửi sao kê thiếu thông tin', 'dataMissing', 0],
  unreadable: ['Gửi sao kê không đọc được', 'nextProvider', 0],
  cancelled: ['Hủy', 'none', 0],
};

/** Stands in for the firms that read bank statements. */
export const statementsPage = new Hono<SandboxEnv>()
  .get('/statements/:code', (c) => {
    const analysis = c.var.world.selfcare.analyses.get(c.req.param('code'));
    if (!analysis) return c.notFound();
    const buttons = Object.entries(endings).map(
      ([ending, [label]]) => `<button name="ending" value="${ending}">${label}</button>`,
    );
    const form = `<form action="/statements/${escaped(c.req.param('code'))}/end">${buttons.join('')}</form>`;
    const what = analysis.mode === 'statement' ? 'Sao kê PDF' : 'Ngân hàng trực tuyến';
    return c.html(page(analysis.provider, `<p>${what}</p>${form}`));
  })
  .get('/statements/:code/end', (c) => {
    const analysis = c.var.world.selfcare.analyses.get(c.req.param('code'));
    // A missing or unknown ending leaves the status undefined and gives a 404.
    const [, status, seconds] = endings[c.req.query('ending') ?? ''] ?? [];
    if (!analysis || !status) return c.notFound();
    // With this provider there is no next one to turn to, so an unreadable statement becomes
    // "failed".
    const isLast = status === 'nextProvider' && analysis.provider === 'yodlee';
    // Only an open analysis takes a status; the first ending stands.
    if (analysis.status === 'open') analysis.status = isLast ? 'failed' : status;
    // "late" sets "verified" right away but puts readyAt 5 * 1000 = 5000 after the world's current
    // time.
    analysis.readyAt = now(c.var.world) + (seconds ?? 0) * 1000;
    return c.redirect(analysis.returnUrl ?? '/');
  });
