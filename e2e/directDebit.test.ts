/*
 * Sets up direct debit after a payment, with one refusal at the bank before the consent, then pays
 * again to see that the offer doesn't return. What the app sent is read from the list of requests,
 * so double taps and repeated events show there even if the page looks right.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openHomeOf } from './openHome.ts';
import { leadToGateway, openDial, payAtGateway } from './payAtGateway.ts';
import { part, press } from './press.ts';

const pellorCard = /6500022106001/;

/** Leads to the bank, which the customer answers. */
async function answerBank(page: Page, answer: string): Promise<void> {
  // Awaited only after the double tap, but listened for before it, so the bank's page can't open
  // unnoticed.
  const opened = page.context().waitForEvent('page');
  await part(page, '__continueButton__').dblclick();
  const bank = await opened;
  await bank.getByText('50100220060').waitFor();
  await press(bank, answer);
}

test('after a payment, a customer sets up direct debit by net banking, once', async () => {
  const { page, control } = await openHomeOf('the products of India');
  await payAtGateway(page, pellorCard);
  await part(page, '__setUpDirectDebitButton__').click();
  await part(page, '__continueButton__').click();
  await part(page, '__authMode_SI-NB__').click();
  await part(page, '__consentToDDM__').click();
  await answerBank(page, 'Từ chối');
  await press(page, 'THỬ LẠI');
  await answerBank(page, 'Đồng ý ghi nợ');
  await page.getByText('Xin chúc mừng!').waitFor();

  // Gives the bodies of the requests whose path matches; those without a body are dropped.
  const sent = async (path: RegExp) => {
    const requests = (await control('GET', 'requests')) as readonly { path: string; body?: string }[];
    return requests.flatMap((it) => (path.test(it.path) && it.body ? [it.body] : []));
  };
  const successes = async () =>
    (await sent(/log-event$/)).filter((it) => it.includes('"directDebitSuccess"'));
  await expect.poll(successes).toEqual([expect.stringContaining('"Net Banking"')]);
  // One for the refusal and one for the consent. Had a double tap counted twice, there would be
  // more.
  expect(await sent(/e-mandate$/)).toHaveLength(2);

  await press(page, 'TRỞ VỀ TRANG CHỦ');
  const asked = page.waitForResponse(/ddm-details$/);
  // Nothing is due any more.
  await openDial(page, pellorCard);
  await page.getByRole('slider').press('End');
  await press(await leadToGateway(page), 'Thanh toán');
  await (await asked).finished();
  // The reply is complete, but the page needs a moment to draw an offer; counting at once would
  // prove nothing.
  await page.waitForTimeout(500);
  expect(await page.getByTestId('__setUpDirectDebitButton__').count()).toBe(0);
});
