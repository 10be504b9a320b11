import { Hono } from 'hono';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { findRepayment } from './repayments.ts';

/** Stands in for the pages and apps of the payment providers. */
export const providerPage = new Hono<SandboxEnv>()
  .get('/pay/:id', (c) => {
    const { id, amount, provider } = findRepayment(c.var.world, c.req.param('id'));
    const button = (status: string, label: string) =>
      `<p><button formaction="/pay/${id}/${status}">${label}</button></p>`;
    return c.html(
      `<!doctype html><meta name="viewport" content="width=device-width"><title>${provider}</title>
      <h1>${provider}</h1><p>${amount.toLocaleString('vi')} đ</p>
      <form method="post">${button('Success', 'Thanh toán')}${button('Cancelled', 'Hủy')}</form>`,
    );
  })
  .post('/pay/:id/:status{Success|Cancelled}', (c) => {
    const repayment = findRepayment(c.var.world, c.req.param('id'));
    repayment.status = c.req.param('status') === 'Success' ? 'Success' : 'Cancelled';
    return repayment.returnUrl ? c.redirect(repayment.returnUrl, 303) : c.text(repayment.status);
  });
