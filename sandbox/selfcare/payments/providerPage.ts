import { type Context, Hono } from 'hono';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { type Ending, providerAnswers } from './providerAnswers.ts';
import { findRepayment, type Repayment } from './repayments.ts';

const endings: Readonly<Record<Ending, { status: Repayment['status']; label: string }>> = {
  paid: { status: 'Success', label: 'Thanh toán' },
  late: { status: 'InProgress', label: 'Thanh toán, chờ xử lý' },
  failed: { status: 'Failed', label: 'Thẻ bị từ chối' },
  cancelled: { status: 'Cancelled', label: 'Hủy' },
};

const page = (title: string, body: string) =>
  `<!doctype html><html lang="vi"><meta name="viewport" content="width=device-width"><title>${title}</title>
  <style>body{font:18px system-ui;max-width:360px;margin:48px auto;padding:0 24px;text-align:center}
  button{font:inherit;width:100%;padding:12px;margin:6px 0;border:1px solid #ccc;border-radius:24px;background:#fff}
  button:first-of-type{background:#0a5fc2;color:#fff}</style><h1>${title}</h1>${body}`;

const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** SDKs know the way back themselves; whoever stands in for one tells it. */
function returnUrlOf(c: Context<SandboxEnv>, { returnUrl = c.req.query('returnUrl') }: Repayment) {
  if (!returnUrl) return undefined;
  const url = returnUrl.includes(':') ? returnUrl : `https://${returnUrl}`;
  return URL.canParse(url) ? new URL(url) : undefined;
}

/** Stands in for the pages and apps of the payment providers. */
export const providerPage = new Hono<SandboxEnv>()
  .get('/pay/:id', (c) => {
    const { id, amount, provider, status } = findRepayment(c.var.world, c.req.param('id'));
    if (status !== 'InProgress') return c.html(page(provider, '<p>Giao dịch đã kết thúc.</p>'));
    const { search } = new URL(c.req.url);
    const buttons = Object.entries(endings).map(
      ([ending, { label }]) =>
        `<button formaction="/pay/${id}/${ending}${escaped(search)}">${label}</button>`,
    );
    const silent = `<button formaction="/pay/${id}/paid?silent">Thanh toán, không quay lại</button>`;
    const form = `<form method="post">${buttons.join('')}${silent}</form>`;
    return c.html(page(provider, `<p>${amount.toLocaleString('vi')} đ</p>${form}`));
  })
  .post('/pay/:id/:ending{paid|late|failed|cancelled}', (c) => {
    const repayment = findRepayment(c.var.world, c.req.param('id'));
    const ending = c.req.param('ending') as Ending;
    const isAgreement = repayment.provider === 'moca' && ending === 'paid';
    if (repayment.status === 'InProgress' && !isAgreement) repayment.status = endings[ending].status;
    const url = returnUrlOf(c, repayment);
    if (c.req.query('silent') !== undefined || !url) return c.html(page(repayment.provider, '<p>Xong.</p>'));
    for (const [name, value] of Object.entries(providerAnswers[repayment.provider](ending, repayment))) {
      url.searchParams.set(name, value);
    }
    return c.redirect(url.href, 303);
  })
  .get('/banking-apps/payment', (c) => {
    const { bank = '', account = '' } = c.req.query();
    return c.html(page(escaped(bank), `<p>Chuyển khoản đến ${escaped(account)}</p>`));
  });
