/*
 * Serves a page with three buttons, for paying, failing and going back, and lets the browser carry
 * the chosen answer to the return URL as the query parameter "answer". Nothing is stored here: the
 * receiver of that URL has to act on the answer.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { escaped, page } from './page.ts';

const services: Readonly<Record<string, string>> = {
  DIEN: 'Hóa đơn tiền điện',
  NUOC: 'Hóa đơn tiền nước',
  topup: 'Nạp tiền điện thoại',
};

/** Stands in for the SDK that bills are paid in. What a button sends is what the SDK would answer. */
export const billsPage = new Hono<SandboxEnv>().get('/pay/payoo/:service', (c) => {
  const title = services[c.req.param('service')];
  const returnUrl = c.req.query('returnUrl') ?? '';
  // An unknown service and a missing return URL both end here, as the empty default fails the
  // pattern.
  if (!title || !/^https?:/.test(returnUrl)) return c.notFound();
  const button = (label: string, answer: string) =>
    `<button name="answer" value="${escaped(answer)}">${label}</button>`;
  // Runs once per button, so paying and failing carry different order ids.
  const answer = (groupType: number) => JSON.stringify({ orderId: randomUUID(), groupType });
  const buttons = [
    button('Thanh toán', answer(1)),
    button('Thanh toán không thành công', answer(2)),
    button('Quay lại', ''),
  ];
  // The JSON is full of double quotes, which escaped turns into &#34; so that they don't end the
  // value attribute.
  return c.html(page(title, `<form action="${escaped(returnUrl)}">${buttons.join('')}</form>`));
});
