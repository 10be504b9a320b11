/*
 * Plays the bank's side of a direct debit in two steps: a page that shows the account and asks for
 * consent, then an end route that records the choice and redirects back with it. Both find the
 * mandate by its id in the world's list, and the end route changes that shared object in place.
 */
import { Hono } from 'hono';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { escaped, page } from './page.ts';

/** Stands in for the bank, where its customer agrees to a direct debit. */
export const mandatePage = new Hono<SandboxEnv>()
  .get('/pay/mandate/:id', (c) => {
    const id = c.req.param('id');
    const returnUrl = c.req.query('returnUrl') ?? '';
    const asked = c.var.world.selfcare.mandates.find((it) => it.eMandateId === id);
    if (!asked || !/^https?:/.test(returnUrl)) return c.notFound();
    const { accountHolderName = '', accountNumber = '' } = asked.account;
    const buttons = [
      '<button name="result" value="success">Đồng ý ghi nợ</button>',
      '<button name="result" value="failure">Từ chối</button>',
    ];
    // A form sent by GET drops the query of its action, so the return URL travels as a hidden
    // field.
    const way = `<input type="hidden" name="returnUrl" value="${escaped(returnUrl)}">`;
    const form = `<form action="/pay/mandate/${id}/end">${way}${buttons.join('')}</form>`;
    return c.html(page('Ngân hàng', `<p>${escaped(`${accountHolderName}, ${accountNumber}`)}</p>${form}`));
  })
  .get('/pay/mandate/:id/end', (c) => {
    const { returnUrl = '', result = '' } = c.req.query();
    const asked = c.var.world.selfcare.mandates.find((it) => it.eMandateId === c.req.param('id'));
    // A mandate moves on from "waiting" once; a later visit leaves its status alone. Whatever is
    // not "success" counts as refused.
    if (asked?.status === 'waiting') asked.status = result === 'success' ? 'submitted' : 'refused';
    return c.redirect(`${returnUrl}?result=${encodeURIComponent(result)}`);
  });
