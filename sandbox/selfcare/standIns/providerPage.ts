/*
 * Lets a tester choose how a payment ends. The first page offers a button per ending, the POST
 * route updates the repayment in the world, and the browser then goes back with the parameters
 * that providerAnswers makes for that provider. Without a usable return URL, or when asked to be
 * silent, it ends on a closing page.
 */
import { type Context, Hono } from 'hono';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { type Ending, providerAnswers } from '../payments/providerAnswers.ts';
import { findRepayment, markPaid, type Repayment } from '../payments/repayments.ts';
import { escaped, page } from './page.ts';

/**
 * The keys also stand in the pattern of the POST route, which is what its cast to Ending rests on;
 * change both together.
 */
const endings: Readonly<Record<Ending, { status: Repayment['status']; label: string }>> = {
  paid: { status: 'Success', label: 'Thanh toán' },
  late: { status: 'InProgress', label: 'Thanh toán, chờ xử lý' },
  failed: { status: 'Failed', label: 'Thẻ bị từ chối' },
  cancelled: { status: 'Cancelled', label: 'Hủy' },
};

/** SDKs know the way back themselves; whoever stands in for one tells it. */
function returnUrlOf(c: Context<SandboxEnv>, { returnUrl = c.req.query('returnUrl') }: Repayment) {
  // The repayment's own return URL wins over the one in the query.
  if (!returnUrl) return undefined;
  const url = returnUrl.includes(':') ? returnUrl : `https://${returnUrl}`;
  return URL.canParse(url) ? new URL(url) : undefined;
}

/** Stands in for the pages and apps of the payment providers. */
export const providerPage = new Hono<SandboxEnv>()
  .get('/pay/:id', (c) => {
    const { id, amount, currencyCode, provider, status } = findRepayment(c.var.world, c.req.param('id'));
    if (status !== 'InProgress') return c.html(page(provider, '<p>Giao dịch đã kết thúc.</p>'));
    const { search } = new URL(c.req.url);
    // The query is passed on, since it may hold the return URL that the POST needs.
    const buttons = Object.entries(endings).map(
      ([ending, { label }]) =>
        `<button formaction="/pay/${id}/${ending}${escaped(search)}">${label}</button>`,
    );
    const silent = `<button formaction="/pay/${id}/paid?silent">Thanh toán, không quay lại</button>`;
    const form = `<form method="post">${buttons.join('')}${silent}</form>`;
    return c.html(page(provider, `<p>${amount.toLocaleString('vi')} ${currencyCode}</p>${form}`));
  })
  .post('/pay/:id/:ending{paid|late|failed|cancelled}', (c) => {
    const repayment = findRepayment(c.var.world, c.req.param('id'));
    const ending = c.req.param('ending') as Ending;
    const isAgreement = repayment.provider === 'moca' && ending === 'paid';
    // A finished repayment keeps its status. An agreement with this provider leaves it in progress
    // too, though the answer still goes back.
    if (repayment.status === 'InProgress' && !isAgreement) {
      const { status } = endings[ending];
      if (status === 'Success') markPaid(c.var.world, repayment);
      else repayment.status = status;
    }
    const url = returnUrlOf(c, repayment);
    // "silent" comes without a value and reads as an empty string, hence the comparison with
    // undefined.
    if (c.req.query('silent') !== undefined || !url) return c.html(page(repayment.provider, '<p>Xong.</p>'));
    for (const [name, value] of Object.entries(providerAnswers[repayment.provider](ending, repayment))) {
      url.searchParams.set(name, value);
    }
    // 303 makes the browser follow the POST with a GET.
    return c.redirect(url.href, 303);
  })
  .get('/banking-apps/payment', (c) => {
    const { bank = '', account = '' } = c.req.query();
    return c.html(page(escaped(bank), `<p>Chuyển khoản đến ${escaped(account)}</p>`));
  });
